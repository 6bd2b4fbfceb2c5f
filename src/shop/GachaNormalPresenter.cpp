/*
 * Sorts the offers of one group by currency into two rows and keeps the friend points on screen up
 * to date. The group's id comes from the name of the object, so that must be set before OnStart.
 */
#include "shop/GachaNormalPresenter.h"

#include "data/GachaGroupModel.h"
#include "data/UserItemModel.h"
#include "framework/ExNumber.h"

namespace {
const ComponentType<GachaNormalPresenter> kType;
}

void GachaNormalPresenter::OnStart()
{
    const int groupId = ExNumber::ToInt(Host()->Name(), 0);
    const auto group = GachaGroupModel::Get()->FindById(groupId);
    if (group) GachaTitleText->text = group->Name();
    const auto paidWith = [&](CostTypeEnum currency) {
        auto lotteries = GachaModel::Get()->FindAllByGachaGroupId(groupId);
        // A lottery with another currency, such as gems, ends up in neither row.
        std::erase_if(lotteries, [&](const auto& lottery) { return lottery->CostType() != currency; });
        return lotteries;
    };
    LotteryOffer::ShowAll(FriendOffers, paidWith(CostTypeEnum::FriendPoint));
    LotteryOffer::ShowAll(GoldOffers, paidWith(CostTypeEnum::Gold));
    Watch(this, [] {
        const auto points = UserItemModel::Get()->FindFriendPoint();
        // A player without an entry for friend points sees 0.
        return points ? points->amount() : 0;
    }).Subscribe(this, [this](std::int64_t points) { FriendPointText->text = std::to_string(points); });
}
