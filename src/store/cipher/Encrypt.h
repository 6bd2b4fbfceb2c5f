#pragma once

#include <string>
#include <string_view>

// Digests and the ciphers that go with them. Texts are taken as their UTF-8 bytes.
namespace Encrypt {
std::string SHA1(std::string_view bytes);               // 20 bytes
std::string SHA1Key(std::string_view strToEncrypt);     // the same as 40 small hexadecimal digits: a file's name
std::string MD5(std::string_view bytes);                // 16 bytes
std::string MD5ToString(std::string_view str);          // 32 small hexadecimal digits

std::string PBKDF2Sha1GetBytes(std::string_view password, std::string_view salt, int iterationCount, int size);
std::string PBKDF2Sha256GetBytes(std::string_view str, std::string_view saltKey, int iterationCount);  // 32 bytes
std::string PBKDF2Sha256(std::string_view str, std::string_view saltKey, int iterationCount);          // as Base64

std::string TripleDESC(std::string_view key, std::string_view value);  // as Base64
std::string DeTripleDESC(std::string_view key, std::string_view value);
}
