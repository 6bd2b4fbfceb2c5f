#pragma once

#include <map>
#include <string>
#include <string_view>

#include "store/cipher/KeyGenerator.h"

// The secret values of one installation, shared by its game and its local server. They are lines "NAME=value" in a file
// that only its owner can read, with a copy from which lost or damaged lines are restored. Never log them.
class Settings {
public:
    // Reads the file in `folder`. Missing values are generated at random and saved, so that all readers get the same.
    // Throws std::runtime_error when the file cannot be read or written, or when a value is invalid.
    explicit Settings(const std::string& folder);

    // Any other value, such as a server's address; `otherwise` when the file has none.
    std::string Text(std::string_view name, std::string_view otherwise = "") const;

    std::string PW, SALT;  // encrypt the table files
    std::uint64_t SendSeed, RecvSeed, PostParameter0001;  // seeds of request key, reply key and signature salt
    KeyScramble keyScramble;
    KeyBytes masterDataKey;

private:
    std::map<std::string, std::string, std::less<>> _values;
};
