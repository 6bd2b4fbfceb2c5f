#pragma once

#include "engine/Field.h"
#include "engine/Value.h"
#include "store/Row.h"

namespace GameCore {

// A row of a table. Its fields bear the names under which the server sends them.
class BaseEntity {
public:
    virtual ~BaseEntity() = default;

    int Id() const { return id; }

    // For fields that are kept in another form than they are used in: before a save, and after a load.
    virtual void OnBeforeSerialize() {}
    virtual void OnAfterDeserialize() {}

    // Fills the fields that `values` names. Null values and unknown keys change nothing; the first value that does not
    // fit its field throws ValueError, and what came before it stays.
    virtual void UpdateField(const ValueMap& values);

    // All fields by their names, as its file holds them and as we send them.
    ValueMap StoredFields() const;

protected:
    FIELD(int, id);
};

}
using namespace GameCore;
