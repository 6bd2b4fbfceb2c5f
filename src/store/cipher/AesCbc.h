#pragma once

#include <array>
#include <cstdint>
#include <stdexcept>
#include <string>
#include <string_view>

// Bytes that are no key are held in texts.
using KeyBytes = std::array<std::uint8_t, 16>;

// What came in was not made with this key, or was damaged on its way.
struct CipherError : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// AES with a 128-bit key, each block chained to the one before it.
namespace AesCbc {
enum class Padding {
    Zeros,   // up to a whole block; stays in what is decrypted
    Counted  // one to sixteen bytes that tell their number (PKCS7); checked and taken off again
};

std::string Encrypt(std::string_view plain, const KeyBytes& key, const KeyBytes& start, Padding padding);
std::string Decrypt(std::string_view cipher, const KeyBytes& key, const KeyBytes& start, Padding padding);
}
