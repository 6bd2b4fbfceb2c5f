#pragma once

#include <string>
#include <string_view>

#include "store/cipher/AesCbc.h"

// Encrypts and signs what game and server send each other. Open and OpenDocument throw CipherError when the text is
// damaged or was encrypted with another key.
namespace Transport {
// The value of the header "namename". It proves that the sender of `body` knows the salt.
std::string Signature(std::string_view body, const KeyBytes& salt);

// In quotes: the encrypted text in Base64, then the 16 letters of its initialization vector. Open accepts it without
// quotes, too.
std::string Seal(std::string_view text, const KeyBytes& key);
std::string Open(std::string_view sealed, const KeyBytes& key);

// For the master data. The first block is the initialization vector; OpenDocument removes it again.
std::string SealDocument(std::string_view text, const KeyBytes& key);
std::string OpenDocument(std::string_view sealed, const KeyBytes& key);
}
