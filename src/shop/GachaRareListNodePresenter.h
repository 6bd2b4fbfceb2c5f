#pragma once

#include "shop/GachaListNodePresenter.h"
#include "shop/LotteryOffer.h"

// A rare lottery, or one of the season, for which one pays at once.
class GachaRareListNodePresenter : public GachaListNodePresenter {
public:
    void Show(const Row<GachaGroupEntity>& group) override;

private:
    FIELD(std::vector<Handle<LotteryOffer>>, Offers);
    FIELD(Handle<Button>, DetailButton);  // to the odds
};
