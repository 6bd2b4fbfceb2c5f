#include "shop/GachaRareListNodePresenter.h"

namespace {
const ComponentType<GachaRareListNodePresenter> kType;
}

void GachaRareListNodePresenter::Show(const Row<GachaGroupEntity>& group)
{
    GachaListNodePresenter::Show(group);
    ShowBanner(false);
    LotteryOffer::ShowAll(Offers, GachaModel::Get()->FindAllByGachaGroupId(_group->Id()));
}
