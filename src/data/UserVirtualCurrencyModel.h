#pragma once

#include "store/BaseModel.h"

// The player's gems: those that were bought, and those that were given. Both are spent as one.
class UserVirtualCurrencyEntity : public BaseEntity {
public:
    int Paid() const { return p; }
    int Free() const { return f; }
    int TotalGemAmount() const { return p + f; }
    bool IsSuccess() const { return s; }

    bool IsPlaySE = true;  // set to false before spending gems to skip the header's sound once

private:
    FIELD(int, p, f);
    FIELD(bool, s);
};

class UserVirtualCurrencyModel : public BaseModel<UserVirtualCurrencyEntity, UserVirtualCurrencyModel> {
public:
    std::string TableName() const override { return "user_virtual_currency"; }

    static Row<UserVirtualCurrencyEntity> Player() { return Get()->First(); }

    // `balance` is a reply's "vc". It updates the only row, whatever its id. Null adds an empty row if there is none.
    void UpdateAndAdd(const Value& balance) override;
};
