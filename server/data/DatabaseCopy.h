#pragma once

#include <optional>

#include "Database.h"

namespace server {
// A backup file beside a database, with the database's bytes after its last change, and a checksum. Each change writes
// a random number to the table `state`: it shows whether the two files are from the same change.
class DatabaseCopy {
public:
    explicit DatabaseCopy(const std::string& database) : _database(database), _copy(database + ".copy") {}

    Database Open() const;  // restored from the copy if needed; `state` counts how often
    void Write(Database& database) const;
    bool HasDamagedOne() const;  // found at a start, and put aside

private:
    struct Content { std::string lastChange, bytes; };
    std::optional<Content> Read() const;

    std::string _database, _copy;
};
}
