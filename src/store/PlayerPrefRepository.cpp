#include "store/PlayerPrefRepository.h"

namespace {
auto HasKey(const std::string& key)
{
    return [&key](const PlayerPrefEntity& row) { return row.Key() == key; };
}

template <class T>
std::optional<T> Read(const std::string& key)
{
    const auto row = PlayerPrefRepository::FindByKey(key);
    if (!row) return std::nullopt;
    return StoredRow::Convert<T>(row->Value(), key);
}
}

Row<PlayerPrefEntity> PlayerPrefRepository::FindByKey(const std::string& key) { return FindBy(HasKey(key)); }

std::string PlayerPrefRepository::GetString(const std::string& key)
{
    const auto row = FindByKey(key);
    return row ? row->Value() : "";
}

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
