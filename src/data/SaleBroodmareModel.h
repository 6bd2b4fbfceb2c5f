#pragma once

#include "store/BaseModel.h"

class MasterBaseRacerEntity;

// A broodmare that the shop offers this month.
class SaleBroodmareEntity : public BaseEntity {
public:
    int RacerId() const { return racerId; }
    Row<MasterBaseRacerEntity> MasterBaseRacer() const;
    bool IsBuy() const { return isBuy; }  // the player has bought her

private:
    FIELD(int, racerId);
    FIELD(bool, isBuy);
};

// This month's offers, lowest rank first. They are built from the master data, without the server.
class SaleBroodmareModel : public BaseModel<SaleBroodmareEntity, SaleBroodmareModel> {
public:
    void Initialize();  // for a new month
    bool IsOfThisMonth() const;  // false if the reply that started the month was lost
    void UpdateBuyBroodmare(int racerId);
};
