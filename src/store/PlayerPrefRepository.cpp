#include "store/PlayerPrefRepository.h"

namespace {
auto HasKey(const std::string& key)
{
    return [&key](const PlayerPrefEntity& row) { return row.Key() == key; };
}

// Copies the value inside the search, which holds the lock: a worker thread may be changing this row.
std::optional<std::string> ValueOf(const std::string& key)
{
    std::optional<std::string> value;
    PlayerPrefRepository::FindBy([&](const PlayerPrefEntity& row) {
        if (row.Key() == key) value = row.Value();
        return value.has_value();
    });
    return value;
}

template <class T>
std::optional<T> Read(const std::string& key)
{
    const auto value = ValueOf(key);
    if (!value) return std::nullopt;
    return StoredRow::Convert<T>(*value, key);
}
}

Row<PlayerPrefEntity> PlayerPrefRepository::FindByKey(const std::string& key) { return FindBy(HasKey(key)); }

std::string PlayerPrefRepository::GetString(const std::string& key) { return ValueOf(key).value_or(""); }
std::optional<int> PlayerPrefRepository::GetInt(const std::string& key) { return Read<int>(key); }
std::optional<float> PlayerPrefRepository::GetFloat(const std::string& key) { return Read<float>(key); }
std::optional<bool> PlayerPrefRepository::GetBool(const std::string& key) { return Read<bool>(key); }

std::vector<Row<PlayerPrefEntity>> PlayerPrefRepository::FindAllByCategory(const std::string& category)
{
    return FindAllBy([&](const PlayerPrefEntity& row) { return row.Category() == category; });
}

void PlayerPrefRepository::SetValue(const std::string& key, const ::Value& value, const std::string& category)
{
    Get()->Set(key, value, category);
}

void PlayerPrefRepository::Set(const std::string& key, const ::Value& value, const std::string& category)
{
    UPDATE({{"key", key}, {"value", value}, {"category", category}}, HasKey(key));
}
