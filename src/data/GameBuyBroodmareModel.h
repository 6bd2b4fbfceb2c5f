#pragma once

#include "store/BaseModel.h"

// Loaded with the other tables, but never written: SaleBroodmareModel stores whether a broodmare was bought.
class GameBuyBroodmareEntity : public BaseEntity {
public:
    bool IsBuy() const { return isBuy; }

private:
    FIELD(bool, isBuy);
};

class GameBuyBroodmareModel : public BaseModel<GameBuyBroodmareEntity, GameBuyBroodmareModel> {};
