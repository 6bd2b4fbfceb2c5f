/*
 * Fills a line with the offers of its group and leads to the page with the odds.
 */
#include "shop/GachaRareListNodePresenter.h"

#include "data/UserModel.h"
#include "framework/touch/ExCustomTrigger.h"

namespace {
const ComponentType<GachaRareListNodePresenter> kType;
}

void GachaRareListNodePresenter::Show(const Row<GachaGroupEntity>& group)
{
    GachaListNodePresenter::Show(group);
    ShowBanner(false);
    LotteryOffer::ShowAll(Offers, GachaModel::Get()->FindAllByGachaGroupId(_group->Id()));
    // Left only after the offers are filled: in this phase they are shown, but the detail button
    // gets no handler here.
    if (UserModel::Player()->GameStateType() == GameStateEnum::TUTORIAL_PHASE6) return;
    ExCustomTrigger::OnClick(DetailButton).Subscribe(this, [this] { GachaView::CreateGachaWebDetailUI(_group->Id()); });
}
