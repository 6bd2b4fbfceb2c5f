#pragma once

#include <string>
#include <string_view>

#include "store/cipher/AesCbc.h"

// The forms in which game and server exchange their texts. What does not open throws CipherError.
namespace Transport {
// The header "namename": whoever lacks the salt cannot have written the body.
std::string Signature(std::string_view body, const KeyBytes& salt);

// A text between quotes that ends with the 16 letters from which its cipher started. Quotes are optional when read.
std::string Seal(std::string_view text, const KeyBytes& key);
std::string Open(std::string_view sealed, const KeyBytes& key);

// The master data: its first block carries the start, so it is opened from zero and loses that block.
std::string SealDocument(std::string_view text, const KeyBytes& key);
std::string OpenDocument(std::string_view sealed, const KeyBytes& key);
}
