#pragma once

#include <string>
#include <string_view>

// The usual alphabet, with "=" at the end and no line breaks.
namespace Base64 {
std::string Encode(std::string_view bytes);
std::string Decode(std::string_view text);  // white space is skipped; throws CipherError at anything else
}
