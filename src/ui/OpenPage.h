#pragma once

#include <string>

// A page of the game's web site, in the browser. One without an address says so.
void OpenPage(const std::string& address);
bool HasAddress(const std::string& page);
