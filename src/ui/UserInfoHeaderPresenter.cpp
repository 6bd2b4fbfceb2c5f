#include "ui/UserInfoHeaderPresenter.h"

#include "data/BaseCalculation.h"
#include "data/UserItemModel.h"
#include "data/UserVirtualCurrencyModel.h"
#include "framework/AudioManager2.h"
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

bool IsSpent(const std::pair<std::int64_t, std::int64_t>& change) { return change.second < change.first; }
}

void UserInfoHeaderPresenter::OnCreate()
{
    Watch(this, [] { return ActionPointManager::Instance()->NowActivePoints(); }).Subscribe(this, [this](int points) {
        StaminaValue->text = std::to_string(points);
    });

    const auto gold = Watch(this, Gold);
    gold.Subscribe(this, [this](std::int64_t amount) { GoldValue->text = BaseCalculation::MoneyText(amount, false, true); });
    gold.Pairwise().Where(IsSpent).Subscribe(this, [] { AudioManager2::Instance()->PlaySE("se_40"); });

    const auto gems = Watch(this, Gems);
    gems.Subscribe(this, [this](std::int64_t amount) { GemValue->text = BaseCalculation::GemText(amount, false); });
    gems.Pairwise().Subscribe(this, [](const auto& change) {
        bool& isHeard = UserVirtualCurrencyModel::Player()->IsPlaySE;
        if (isHeard && IsSpent(change)) AudioManager2::Instance()->PlaySE("se_41");
        isHeard = true;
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
