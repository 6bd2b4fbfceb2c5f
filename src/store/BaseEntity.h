#pragma once

#include "engine/Field.h"
#include "engine/Row.h"
#include "store/StoredRow.h"

// A row of a table. Its fields bear the names under which the server sends them.
class BaseEntity : public StoredRow {
public:
    int Id() const { return id; }

    // Called before each save and after each load, to convert fields that are stored in another form.
    virtual void OnBeforeSerialize() {}
    virtual void OnAfterDeserialize() {}

    // Fills the fields that `values` names. Null values and unknown keys change nothing; the first value that does not
    // fit its field throws ValueError, and what came before it stays.
    virtual void UpdateField(const ValueMap& values) { Fill(values, Nulls::Skip); }

protected:
    FIELD(int, id);
};
