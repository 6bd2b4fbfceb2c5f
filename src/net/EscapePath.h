#pragma once

#include <string>
#include <string_view>

// A part of an address: what a player has typed must not lead elsewhere.
std::string EscapePath(std::string_view part);
