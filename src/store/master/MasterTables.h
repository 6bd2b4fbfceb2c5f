#pragma once

#include <memory>
#include <span>

#include "engine/Value.h"

class BaseTable;

// All tables of the master data.
namespace MasterTables {
struct Table {
    const char* key;  // in the document that the server gives out
    std::shared_ptr<BaseTable> (*Get)();
};
std::span<const Table> All();

// Merges what the server gives out into the tables, and saves each. Throws ValueError at the first row that does not
// fit; the tables before it are saved then.
void Apply(const ValueMap& document);

// Fills the tables with what was saved. Throws std::runtime_error when a file is damaged or missing.
void Load();
}
