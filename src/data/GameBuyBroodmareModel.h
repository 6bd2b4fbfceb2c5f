#pragma once

#include "store/BaseModel.h"

// Loaded with the other tables. Nothing is written to it: whether a broodmare was bought stands with the shop's offers.
class GameBuyBroodmareEntity : public BaseEntity {
public:
    bool IsBuy() const { return isBuy; }

private:
    FIELD(bool, isBuy);
};

class GameBuyBroodmareModel : public BaseModel<GameBuyBroodmareEntity, GameBuyBroodmareModel> {};
