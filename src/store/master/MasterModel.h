#pragma once

#include "store/BaseModel.h"

// A table of the master data: what the server fixes for all players. The game only reads it.
template <class Entity, class Model>
class MasterModel : public BaseModel<Entity, Model> {
public:
    // Refills rows that are there, and adds none.
    void UpdateById(const Value& rows)
    {
        const auto list = rows.List();
        if (!list) return;
        for (const Value& row : *list) {
            const auto values = row.Map();
            const auto known = values ? this->FindById(StoredRow::IdOf(*values)) : nullptr;
            if (known) known->UpdateField(*values);
        }
    }
};
