#pragma once

#include <optional>
#include <string>
#include <vector>

#include "store/db/BaseRepository.h"

// A value that the game stores for itself. Numbers and switches are stored as text, too.
class PlayerPrefEntity : public Velko::DB::BaseEntity {
public:
    int Id() const override { return 0; }
    const std::string& Key() const { return key; }
    const std::string& Value() const { return value; }
    const std::string& Category() const { return category; }

private:
    FIELD(std::string, key, value, category);
};

// The player's options, the marks of tables that are not saved yet, and the versions of downloaded files. Changes are
// written with the next save. A getter throws ValueError when the value cannot be converted.
class PlayerPrefRepository : public Velko::DB::BaseRepository<PlayerPrefEntity, PlayerPrefRepository> {
public:
    static Row<PlayerPrefEntity> FindByKey(const std::string& key);
    static std::string GetString(const std::string& key);  // empty when the key was never set
    static std::optional<int> GetInt(const std::string& key);
    static std::optional<float> GetFloat(const std::string& key);
    static std::optional<bool> GetBool(const std::string& key);  // "True" or "False"
    static std::vector<Row<PlayerPrefEntity>> FindAllByCategory(const std::string& category);

    static void SetValue(const std::string& key, const Value& value, const std::string& category);

    // Like SetValue, for worker threads: they must not call Get().
    void Set(const std::string& key, const Value& value, const std::string& category);
};
