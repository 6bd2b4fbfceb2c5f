/*
 * Keeps one balance row, which the first call creates and later calls update in place.
 */
#include "data/UserVirtualCurrencyModel.h"

void UserVirtualCurrencyModel::UpdateAndAdd(const Value& balance)
{
    const auto values = balance.Map();
    if (!First()) InitializeField(values ? balance : ValueMap{{"id", 0}});
    else if (values) First()->UpdateField(*values);
}
