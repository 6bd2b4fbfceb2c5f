#pragma once

#include "framework/BaseViewPresenter.h"
#include "shop/LotteryOffer.h"
#include "ways/GachaView.h"

// The ordinary lottery after today's free draw: draws for friend points and for gold. Named after its group.
class GachaNormalPresenter : public BaseViewPresenter<GachaView> {
public:
    void OnStart() override;

private:
    FIELD(Handle<Text>, GachaTitleText, FriendPointText);
    FIELD(std::vector<Handle<LotteryOffer>>, FriendOffers, GoldOffers);
};
