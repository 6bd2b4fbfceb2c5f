#pragma once

#include <string>

// Opens a page of the game's web site in the browser. Both functions tell the player if the page has no address.
void OpenPage(const std::string& address);
bool HasAddress(const std::string& page);
