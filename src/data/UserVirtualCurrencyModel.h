#pragma once

#include "store/BaseModel.h"

// The player's gems: those that were bought, and those that were given. Both are spent as one.
class UserVirtualCurrencyEntity : public BaseEntity {
public:
    int Paid() const { return p; }
    int Free() const { return f; }
    int TotalGemAmount() const { return p + f; }
    bool IsSuccess() const { return s; }

    bool IsPlaySE = true;  // the header lets hear when gems are spent; off while another screen does so

private:
    FIELD(int, p, f);
    FIELD(bool, s);
};

class UserVirtualCurrencyModel : public BaseModel<UserVirtualCurrencyEntity, UserVirtualCurrencyModel> {
public:
    std::string TableName() const override { return "user_virtual_currency"; }

    static Row<UserVirtualCurrencyEntity> Player() { return Get()->First(); }

    // Takes a reply's "vc". There is one balance, whatever its id; until the server has sent any, it is nothing.
    void UpdateAndAdd(const Value& balance) override;
};
