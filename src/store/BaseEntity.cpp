/*
 * Fills and reads a row's fields by its runtime type; dynamic_cast to void* gives the start of the
 * whole object.
 */
#include "store/BaseEntity.h"

#include "store/RowFields.h"

void GameCore::BaseEntity::UpdateField(const ValueMap& values)
{
    if (values.empty()) return;
    RowFields::Of(typeid(*this)).Fill(dynamic_cast<void*>(this), values, RowFields::Nulls::Skip);
}

ValueMap GameCore::BaseEntity::StoredFields() const
{
    return RowFields::Of(typeid(*this)).Read(dynamic_cast<const void*>(this));
}
