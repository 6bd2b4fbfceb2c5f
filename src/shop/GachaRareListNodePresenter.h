#pragma once

#include "shop/GachaListNodePresenter.h"
#include "shop/LotteryOffer.h"

// A rare or seasonal lottery, with its offers in the list itself.
class GachaRareListNodePresenter : public GachaListNodePresenter {
public:
    void Show(const Row<GachaGroupEntity>& group) override;

private:
    FIELD(std::vector<Handle<LotteryOffer>>, Offers);
    FIELD(Handle<Button>, DetailButton);  // to the odds
};
