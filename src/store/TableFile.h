#pragma once

#include <string>
#include <string_view>

#include "engine/Value.h"

// The file of one row class, in a folder of the persistent data.
class TableFile {
public:
    TableFile(std::string folder, std::string_view rowClass);

    const std::string& Name() const { return _name; }

    void Write(ValueList rows, bool isEncrypt) const;  // throws std::system_error; the old file stays then
    ValueList Read(bool isEncrypt) const;              // of a missing file: none. Throws ReadFailure

private:
    std::string _folder, _name;
};
