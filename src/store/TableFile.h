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
    ValueList Read() const;            // empty when the file is missing; throws ReadFailure
    void SetAside() const;  // copies a damaged file to NAME.damaged before it is overwritten

private:
    std::string _folder, _name;
};
