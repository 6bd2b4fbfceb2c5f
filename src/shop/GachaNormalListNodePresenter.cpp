/*
 * Runs the line of the ordinary lottery, which changes its look when the free draw is used up or
 * comes back. Show sets up that watch and repeats the click routine, which handles one click per
 * round.
 */
#include "shop/GachaNormalListNodePresenter.h"

#include "data/DailyGachaModel.h"
#include "data/GachaModel.h"
#include "data/UserModel.h"
#include "framework/GameConstants.h"
#include "framework/touch/ExCustomTrigger.h"
#include "shop/LotteryDraw.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"

namespace {
const ComponentType<GachaNormalListNodePresenter> kType;
}

void GachaNormalListNodePresenter::Show(const Row<GachaGroupEntity>& group)
{
    GachaListNodePresenter::Show(group);
    Watch(this, [] { return DailyGachaModel::Get()->IsFree(); }).Subscribe(this, [this](bool isFree) {
        ShowBanner(isFree);
        Free->SetActive(isFree);
        Drawn->SetActive(!isFree);
    });
    if (UserModel::Player()->GameStateType() != GameStateEnum::TUTORIAL_PHASE6)
        Repeat(this, [this] { return OnClickNormalButton(); });
}

Routine GachaNormalListNodePresenter::OnClickNormalButton() const
{
    co_await ExCustomTrigger::OnClick(GachaNormalButton);
    // Asked before the kind of draw is known, so a refusal holds back the screen with the priced
    // offers as well as the free draw.
    if (!DrevaltValidation::GachaOverSire(1)) co_return;
    const auto daily = GachaModel::Get()->FindDailyGacha();
    // Asked again at the click, since the free draw may have gone since the line was last updated.
    if (!daily || !DailyGachaModel::Get()->IsFree()) {
        GachaView::CreateNormalGachaUI(_group->Id());
        co_return;
    }
    const bool yes = co_await AskYesNoDialog(GameConstants::DialogMessage::GachaNomal, HorizontalAlign::Left);
    if (yes) co_await LotteryDraw::Draw(daily);
}
