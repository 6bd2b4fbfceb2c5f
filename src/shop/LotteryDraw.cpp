/*
 * Leads from a tap on a lottery to the lottery's world. Buy makes the checks and asks the player,
 * then hands over to Draw, which sends the request and, if it succeeds, reports the draw, marks
 * the daily one as used and loads the world. The drawn sires are kept in the lists of GlobalValue,
 * not returned.
 */
#include "shop/LotteryDraw.h"

#include <tuple>

#include "data/DailyGachaModel.h"
#include "engine/device/Reports.h"
#include "framework/GameConstants.h"
#include "framework/Privacy.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "store/master/MasterAdustEventsModel.h"
#include "ui/Ask.h"
#include "ui/DrevaltValidation.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
void Report(const GachaEntity& lottery)
{
    // Comes first, as the opt-out holds for both services below.
    if (Privacy::IsOptOut()) return;
    OfferWall::Get().Report(GameConstants::OfferWall::Gacha, lottery.Name(), 1);
    const auto event = MasterAdustEventsModel::Get()->FindByRelation(AdustEventsRelationEnum::Gacha,
                                                                     std::to_string(lottery.Id()));
    if (event) Attribution::Get().Report(event->Token());
}
}

Routine LotteryDraw::Buy(Row<GachaEntity> lottery, HorizontalAlign align)
{
    // The checks precede the question, so the player isn't asked to confirm what they would
    // refuse.
    if (!DrevaltValidation::GachaOverSire(lottery->Count())) co_return;
    if (!DrevaltValidation::EnoughCost(lottery->CostType(), lottery->Cost())) co_return;
    const bool yes = co_await AskYesNoDialog(lottery->ConfirmText(), align);
    if (yes) co_await Draw(lottery);
}

Routine LotteryDraw::Draw(Row<GachaEntity> lottery)
{
    using namespace GlobalValue;
    const auto before = std::pair(gachaUserRacerIdList, gachaUserRacerIsFreshlyAcquiredList);
    LevelManager2::SetActiveEventSystem(false);
    const auto drawn = co_await HttpClient::GachaApi(lottery->Id());
    // Input comes back before the result is tested, so that a failed request doesn't leave the
    // screen dead.
    LevelManager2::SetActiveEventSystem(true);
    if (!drawn) {
        // The call has cleared the previous result, which may still be on the screen.
        std::tie(gachaUserRacerIdList, gachaUserRacerIsFreshlyAcquiredList) = before;
        co_return;
    }

    Report(*lottery);
    if (lottery == GachaModel::Get()->FindDailyGacha()) DailyGachaModel::Get()->SetExecuted();
    isCheatDailyGacha = false;  // may be left from an earlier day
    WorldLevelManager::ExecuteLoadGachaWorld();
}
