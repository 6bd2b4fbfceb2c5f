#include "shop/GachaNormalPresenter.h"

#include "data/GachaGroupModel.h"
#include "framework/ExCustomTrigger.h"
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
        std::erase_if(lotteries, [&](const auto& lottery) { return lottery->CostType() != currency; });
        return lotteries;
    };
    LotteryOffer::ShowAll(FriendOffers, paidWith(CostTypeEnum::FriendPoint));
    LotteryOffer::ShowAll(GoldOffers, paidWith(CostTypeEnum::Gold));
    ExCustomTrigger::OnClick(DetailButton).Subscribe(this, [=] { GachaView::CreateGachaWebDetailUI(groupId); });
}
