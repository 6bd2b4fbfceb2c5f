#pragma once

#include "engine/Field.h"
#include "engine/Row.h"
#include "store/StoredRow.h"

// A row of a table. Its fields bear the names under which the server sends them.
class BaseEntity : public StoredRow {
public:
    int Id() const { return id; }

    // For fields that are kept in another form than they are used in: before a save, and after a load.
    virtual void OnBeforeSerialize() {}
    virtual void OnAfterDeserialize() {}

    // Fills the fields that `values` names. Null values and unknown keys change nothing; the first value that does not
    // fit its field throws ValueError, and what came before it stays.
    virtual void UpdateField(const ValueMap& values) { Fill(values, Nulls::Skip); }

protected:
    FIELD(int, id);
};
