/*
 * Shows the player's bonus for consecutive login days and then makes way for the window with the
 * total. Everything happens in one routine: it looks up the bonus, fills the texts, waits for OK,
 * creates the next window, destroys this one and resets the stored id.
 */
#include "shop/ContinuationLoginBonusPresenter.h"

#include "data/UserAccountModel.h"
#include "engine/ui/Canvas.h"
#include "framework/AudioManager2.h"
#include "framework/text/Format.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterContinuationLoginBonusModel.h"
#include "ui/Ask.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<ContinuationLoginBonusPresenter> kType;
}

void ContinuationLoginBonusPresenter::OnStart() { Start(Show()); }

Routine ContinuationLoginBonusPresenter::Show()
{
    const auto account = UserAccountModel::Get()->First();
    const auto bonus =
        account ? MasterContinuationLoginBonusModel::Get()->FindById(account->LoginBonusContinuationId()) : nullptr;
    // Without an account or a matching bonus the window just leaves the stack, and the total bonus
    // is not opened from here.
    if (!bonus) co_return LevelManager2::Instance()->ClearLastStackObject(1);

    AudioManager2::Instance()->PlaySE("se_20");
    DescriptionText->text = bonus->Description();
    // The label's text is both format and result, so this can be done once per window: afterwards
    // the placeholder is gone.
    LoginDaysText->text = Format(LoginDaysText->text, {bonus->Count()});
    GetItemText->text = Format(GetItemText->text, {BaseCalculation::FriendPointText(bonus->FriendPointAmount(), true),
                                                   BaseCalculation::MoneyText(bonus->GoldAmount(), true, true)});
    co_await TellUntilOk(bonus->MessageId(), {}, CommentaryWindowTypeEnum::OkButtonWithoutSemitransPanel);
    CommonView::CreateTotalLoginBonus();
    Host()->Get<Canvas>()->SetEnabled(true);  // until the next window is drawn, else the whole farm would flash up
    co_await NextFrame();
    Host()->DestroyNow();
    UserAccountModel::Get()->ResetLoginBonusContinuationId();  // last: throws if it cannot be saved
}
