#pragma once

#include "engine/Field.h"
#include "engine/Row.h"
#include "store/StoredRow.h"

namespace Velko::DB {

// A row of a repository. Each class says what its id is.
class BaseEntity : public StoredRow {
public:
    virtual int Id() const = 0;

    // As the rows of tables are filled, except that a null counts as a value: a text becomes empty, all else throws.
    virtual void SetField(const ValueMap& values) { Fill(values, Nulls::Take); }
};

}
