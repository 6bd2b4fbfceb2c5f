#pragma once

#include <string>
#include <string_view>

// The cipher of the table files, under the password and the salt of the settings.
namespace Aes {
std::string Encrypt(std::string_view text);  // as Base64
std::string Decrypt(std::string_view text);  // throws CipherError; returns garbage if the password is wrong
}
