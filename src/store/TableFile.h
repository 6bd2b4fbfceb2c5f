#pragma once

#include <string>
#include <string_view>

#include "engine/Value.h"

// The file of one row class, in a folder of the persistent data.
class TableFile {
public:
    TableFile(std::string folder, std::string_view rowClass);

    const std::string& Name() const { return _name; }
    bool Exists() const;

    void Write(ValueList rows) const;  // throws std::system_error; the old file stays then
    ValueList Read() const;            // of a missing file: none. Throws ReadFailure
    void SetAside() const;  // keeps the bytes of a damaged file, which will be written anew

private:
    std::string _folder, _name;
};
