#pragma once

#include <string>

// Packs all files of a folder into one file for download.
namespace server::Bundle {
std::string Pack(const std::string& folder);  // only a header if there is no such folder
int Version(const std::string& folder);       // rises whenever a file of it is written
}
