/*
 * Writes action points, gold and gems as their subscriptions report them, and the recovery time in
 * each frame. Gold and gems remember the amount before, so that a fall plays a sound and a rise
 * does not. A missing gold item or purse counts as 0.
 */
#include "ui/UserInfoHeaderPresenter.h"

#include <utility>

#include "data/UserItemModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/AudioManager2.h"
#include "store/master/BaseCalculation.h"
#include "ui/ActionPointManager.h"

namespace {
const ComponentType<UserInfoHeaderPresenter> kType;

std::int64_t Gold()
{
    const auto gold = UserItemModel::Get()->FindGoldQuantity();
    return gold ? gold->amount() : 0;
}

std::int64_t Gems()
{
    const auto gems = UserVirtualCurrencyModel::Player();
    return gems ? gems->TotalGemAmount() : 0;
}

void PlaySE(const char* name) { AudioManager2::Instance()->PlaySE(name); }
}

void UserInfoHeaderPresenter::OnCreate()
{
    Watch(this, [] { return ActionPointManager::Instance()->NowActivePoints(); }).Subscribe(this, [this](int points) {
        StaminaValue->text = std::to_string(points);
    });
    // `before` starts with the present amount, so a first report of the same amount stays silent.
    Watch(this, Gold).Subscribe(this, [this, before = Gold()](std::int64_t gold) mutable {
        GoldValue->text = BaseCalculation::MoneyText(gold, false, true);
        // The exchange returns the old amount and stores the new one: from 500 to 300, 300 < 500
        // plays the sound.
        if (gold < std::exchange(before, gold)) PlaySE("se_40");
    });
    Watch(this, Gems).Subscribe(this, [this, before = Gems()](std::int64_t gems) mutable {
        GemValue->text = BaseCalculation::GemText(gems, false);
        // Done before the return below, so that `before` stays up to date without a purse, too.
        const bool isSpent = gems < std::exchange(before, gems);
        const auto purse = UserVirtualCurrencyModel::Player();
        if (!purse) return;
        if (isSpent && purse->IsPlaySE) PlaySE("se_41");
        // A cleared flag silences one report of gems only, since it is set again here.
        purse->IsPlaySE = true;
    });
}

void UserInfoHeaderPresenter::OnFrame()
{
    StaminaTimeValue->text = ActionPointManager::Instance()->GetRestRecoveryTimeLabel();
}

Routine UserInfoHeaderPresenter::ApAnimationRoutine()
{
    ApImage->SetActive(false);
    ApAnimation->SetActive(true);
    co_await Seconds(1.71);
    ApImage->SetActive(true);
    ApAnimation->SetActive(false);
}
