#pragma once

#include "engine/Field.h"
#include "engine/Row.h"
#include "store/StoredRow.h"

namespace Velko::DB {

// A row of a repository. Each class says what its id is.
class BaseEntity : public StoredRow {
public:
    virtual int Id() const = 0;

    // Like UpdateField of a table's row, except that nulls count: a null empties a text, and throws ValueError for any
    // other field.
    virtual void SetField(const ValueMap& values) { Fill(values, Nulls::Take); }
};

}
