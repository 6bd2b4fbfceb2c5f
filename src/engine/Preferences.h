#pragma once

#include <string>

// Named numbers, stored apart from the game's tables. Each call reads or writes the file: a change is saved at once.
namespace Preferences {
int Get(const std::string& name, int otherwise = 0);
void Set(const std::string& name, int number);
void Delete(const std::string& name);
}
