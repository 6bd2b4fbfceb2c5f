#include "data/UserVirtualCurrencyModel.h"

void UserVirtualCurrencyModel::UpdateAndAdd(const Value& balance)
{
    if (!First()) InitializeField(ValueMap{{"id", 0}});
    if (const auto values = balance.Map()) First()->UpdateField(*values);
}
