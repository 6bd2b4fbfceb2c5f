#pragma once

#include <string>

// What the game downloads as one file: all that lies in a folder.
namespace Bundle {
std::string Pack(const std::string& folder);  // empty but for its name when there is none
int Version(const std::string& folder);       // rises whenever a file of it is written
}
