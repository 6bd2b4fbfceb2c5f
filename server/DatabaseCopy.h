#pragma once

#include <optional>

#include "Database.h"

// A second file beside a database, for the day on which the first one is lost or damaged: what the first holds after its
// last change, and a checksum. Each change leaves a number of its own in the database's table `state`.
class DatabaseCopy {
public:
    explicit DatabaseCopy(const std::string& database) : _database(database), _copy(database + ".copy") {}

    Database Open() const;  // from the copy if need be; its `state` counts how often
    void Write(Database& database) const;
    bool HasDamagedOne() const;  // that was found at a start, and lies beside it now

private:
    struct Content { std::string lastChange, bytes; };
    std::optional<Content> Read() const;

    std::string _database, _copy;
};
