#pragma once

#include <string>
#include <string_view>

// Percent-encodes one part of an address, so that text typed by the player cannot change the path.
std::string EscapePath(std::string_view part);
