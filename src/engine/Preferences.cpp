/*
 * Stores named integers as one JSON map, parsed anew on each call and kept nowhere in between. A
 * change reads the whole map, alters one entry and writes all of it back.
 */
#include "engine/Preferences.h"

#include "engine/Files.h"
#include "engine/Json.h"

namespace {
std::string File() { return Files::PersistentDataPath() + "/preferences.json"; }

ValueMap Read()
{
    const auto content = Json::Read(Files::ReadText(File()));  // missing or damaged: start empty
    return content && content->Map() ? *content->Map() : ValueMap();
}

void Write(const ValueMap& map)
{
    Files::MakeFolder(Files::PersistentDataPath());
    Files::Write(File(), Json::Write(map));
}
}

int Preferences::Get(const std::string& name, int otherwise)
{
    const ValueMap map = Read();
    // Without an integer under this name, the caller gets `otherwise`.
    const auto* number = map[name].As<std::int64_t>();
    return number ? static_cast<int>(*number) : otherwise;
}

void Preferences::Set(const std::string& name, int number)
{
    ValueMap map = Read();
    map.Set(name, number);
    Write(map);
}

void Preferences::Delete(const std::string& name)
{
    ValueMap map = Read();
    // Deleting an unknown name leaves the file untouched.
    if (map.Remove(name)) Write(map);
}
