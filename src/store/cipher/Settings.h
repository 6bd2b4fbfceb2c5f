#pragma once

#include <map>
#include <string>
#include <string_view>

#include "store/cipher/KeyGenerator.h"

// The private values of one installation, which its game and its local server share: lines "NAME=value" in a file
// that only its owner can read, and a copy of it for the day on which a line is lost or wrong. They are never logged.
class Settings {
public:
    // What the folder's file lacks of the values below is drawn at random and written down, once for all who read it.
    // Throws std::runtime_error when the file cannot be read or written, or when a value is unfit.
    explicit Settings(const std::string& folder);

    // Any other value, such as a server's address; `otherwise` when the file has none.
    std::string Text(std::string_view name, std::string_view otherwise = "") const;

    std::string PW, SALT;  // lock the files of the tables
    std::uint64_t SendSeed, RecvSeed, PostParameter0001;  // of the request key, the reply key and the signature's salt
    KeyScramble keyScramble;
    KeyBytes masterDataKey;

private:
    std::map<std::string, std::string, std::less<>> _values;
};
