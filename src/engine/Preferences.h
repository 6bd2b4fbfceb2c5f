#pragma once

#include <string>

// Numbers by name, apart from the game's own tables. Each call reads or writes their file: a change is safe at once.
namespace Preferences {
bool Has(const std::string& name);
int Get(const std::string& name, int otherwise = 0);
void Set(const std::string& name, int number);
void Delete(const std::string& name);
}
