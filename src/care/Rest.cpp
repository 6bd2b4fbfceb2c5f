/*
 * Leads the selected slug through a rest: question, payment, server request, achievements and the
 * world of that rest. `Take` is the path through all of it, and each step runs only if the one
 * before succeeded. Each kind of rest is backed by a master item, which gives its price and
 * effect.
 */
#include "care/Rest.h"

#include "care/RestCard.h"
#include "data/GameUserAchievementModel.h"
#include "data/UserItemModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "store/master/MasterItemModel.h"
#include "ui/Ask.h"
#include "ui/CanvasTemplate.h"
#include "ui/DrevaltValidation.h"
#include "ways/WorldLevelManager.h"

namespace {
constexpr int kManyRests = 100;

// Only the spa has a question of its own for players who already own it; for the other rests
// `isOwned` changes nothing here.
std::string QuestionOf(ExhaustionRecoveryEnum recovery, bool isOwned)
{
    if (recovery == ExhaustionRecoveryEnum::Spa) return isOwned ? "02080104" : "02080103";
    return recovery == ExhaustionRecoveryEnum::RestTwoMonth ? "02080102" : "02080101";
}

// If a check or the server refuses, the player has already been told why.
RoutineOf<bool> Begin(Row<MasterItemEntity> item, bool isOwned)
{
    const int racerId = GlobalValue::selectedRacerId;
    // Owned and free rests skip the check of funds and use the request without currency.
    if (isOwned || item->CostType() == CostTypeEnum::Free) {
        const auto rest = co_await HttpClient::RecoverExhaustion(racerId, item->Id());
        // An empty answer means that the rest did not take place, and becomes false.
        co_return bool(rest);
    }
    if (!DrevaltValidation::EnoughCost(item->CostType(), item->Cost())) co_return false;
    const auto rest = co_await HttpClient::RecoverExhaustionUseVirtualCurrency(racerId, item->Id());
    co_return bool(rest);
}

// Shows the rest beside the trainer, above the veil of his message.
Handle<Object> ShowQuestion(ExhaustionRecoveryEnum recovery)
{
    const auto question = CanvasTemplate{"Prefabs/Care/RestQuestion", CanvasTemplate::Apart}();
    const auto card = question->GetFirstBelow<RestCard>();
    // Must be set before `Show()`, which looks up the item by it.
    card->recovery = recovery;
    card->Picture->sprite = Sprite("rest/card_" + std::to_string(static_cast<int>(recovery)));
    card->Show();
    return question;
}

// Reads the totals anew after a rest, so it must follow the successful request. All three kinds
// are checked, whichever was just taken.
void CountRests()
{
    const auto owner = UserModel::Player();
    const struct { int rests; AchievementEnum achievement; } counts[] = {
        {owner->TotalRestOneMonth(), AchievementEnum::Rest1MonthHundredTimes},
        {owner->TotalRestTwoMonth(), AchievementEnum::Rest2MonthsHundredTimes},
        {owner->TotalHotSpring(), AchievementEnum::TakeHotSpringHundredTimes},
    };
    // At 99 nothing happens; at 100 and at each later rest the achievement is reported, so one
    // that was missed is made up for next time.
    for (const auto& [rests, achievement] : counts)
        if (rests >= kManyRests) GameUserAchievementModel::Get()->ClearAchievement(achievement);
}
}

Row<MasterItemEntity> Rest::ItemOf(ExhaustionRecoveryEnum recovery)
{
    // The item enum's number serves as the item's id in the master data.
    return MasterItemModel::Get()->FindById(static_cast<int>(ExExhaustionRecoveryEnum::GetItemEnum(recovery)));
}

RoutineOf<bool> Rest::Take(ExhaustionRecoveryEnum recovery)
{
    // Kept before the request, which lowers the exhaustion, so that the old value is still known
    // afterwards. It is also set if the player then declines.
    GlobalValue::beforeExhaustion = UserRacerModel::Get()->FindSelectRacerById()->Exhaustion();
    const auto item = ItemOf(recovery);
    // Asked once and used twice: the question and the way of paying must agree.
    const bool isOwned = UserItemModel::Get()->IsOwned(*item);
    const auto question = ShowQuestion(recovery);
    const bool isWanted = co_await AskYesNo(QuestionOf(recovery, isOwned));
    // Removed on either answer, before any message about funds can appear.
    question->Destroy();
    // Without a yes, `Begin` is not called, so nothing is requested or paid.
    const bool isResting = isWanted && co_await Begin(item, isOwned);
    if (!isResting) co_return false;
    CountRests();
    WorldLevelManager::Instance()->ExecuteLoadRestWorld(recovery);
    co_return true;
}
