#pragma once

#include <string>

// Proposes names for slugs, out of the parts that the master data hold.
namespace NameControlManager {
bool IsDuplicated(const std::string& name);     // one of the player's slugs bears it
bool ContainsNGWords(const std::string& name);  // anywhere in the name

std::string GetRandomName();  // a single part
std::string GetRandomFullName();
std::string GetRandomWithCrownName(const std::string& crownName, bool isPrefix);

// Random names that are neither taken nor forbidden. Empty if none was found after many tries.
std::string GetNoDuplicatedRandomFullName();
std::string GetNoDuplicatedRandomFullNameWithCrown(const std::string& crownName, bool isPrefix);

// Name parts by number, and all pairs of parts by number: the second part changes first.
int GetSerialNameCount();
std::string GetSerialName(int number);
std::string GetSerialFullName(int count);
}
