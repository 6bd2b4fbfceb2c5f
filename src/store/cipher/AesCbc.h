#pragma once

#include <array>
#include <cstdint>
#include <stdexcept>
#include <string>
#include <string_view>

// A key or an initialization vector. All other binary data is passed as std::string.
using KeyBytes = std::array<std::uint8_t, 16>;

// Thrown when the input was not encrypted with this key, or is damaged.
struct CipherError : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// AES-128 in CBC mode. `start` is the initialization vector.
namespace AesCbc {
enum class Padding {
    Zeros,   // zero bytes up to a whole block; Decrypt does not remove them
    Counted  // PKCS7; Decrypt checks and removes it
};

std::string Encrypt(std::string_view plain, const KeyBytes& key, const KeyBytes& start, Padding padding);
std::string Decrypt(std::string_view cipher, const KeyBytes& key, const KeyBytes& start, Padding padding);
}
