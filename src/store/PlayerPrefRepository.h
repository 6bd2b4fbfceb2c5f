#pragma once

#include <optional>
#include <string>
#include <vector>

#include "store/db/BaseRepository.h"

// One of the game's notes to itself; all three are texts.
class PlayerPrefEntity : public Velko::DB::BaseEntity {
public:
    int Id() const override { return 0; }
    const std::string& Key() const { return key; }
    const std::string& Value() const { return value; }
    const std::string& Category() const { return category; }

private:
    FIELD(std::string, key, value, category);
};

// The option switches, the marks of tables that are not saved yet, the versions of what was downloaded. Changes reach
// the file with the next save. Reading a value as what it is not throws ValueError.
class PlayerPrefRepository : public Velko::DB::BaseRepository<PlayerPrefEntity, PlayerPrefRepository> {
public:
    static Row<PlayerPrefEntity> FindByKey(const std::string& key);
    static std::string GetString(const std::string& key);  // empty when the key was never set
    static std::optional<int> GetInt(const std::string& key);
    static std::optional<float> GetFloat(const std::string& key);
    static std::optional<bool> GetBool(const std::string& key);  // "True" or "False"
    static std::vector<Row<PlayerPrefEntity>> FindAllByCategory(const std::string& category);

    static void SetValue(const std::string& key, const Value& value, const std::string& category);

    // For worker threads, which may not ask for the shared table.
    void Set(const std::string& key, const Value& value, const std::string& category);
};
