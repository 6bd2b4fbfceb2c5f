/*
 * Simulates the held race without showing it, saves the result through the server and tells the
 * player the place and prize before the way home. Skills, start values and real parameters are set
 * in that order before the simulation, and the result is written before the request body is made.
 */
#include "raceflow/UnseenRace.h"

#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "framework/Format.h"
#include "framework/GameConstants.h"
#include "framework/GlobalValue.h"
#include "net/RaceResultHttpClient.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceResult.h"
#include "store/master/MasterRaceCardEntity.h"
#include "tutorial/HurriedTutorial.h"
#include "ui/Ask.h"
#include "ui/WorldLoader.h"

namespace {
std::string Told(const MasterRaceCardEntity& card, int order)
{
    using namespace GameConstants::DialogMessage;
    // A place without prize money is still told, on a line of its own before the text about the
    // missing prize.
    if (card.GetPrizeMoney(order) == 0) return Format("{0}着\n", {order}) + NonePrize;
    return Format(GetPrize, {order, card.GetPrizeMoneyText(order)});
}
}

Routine RunUnseenRace()
{
    const auto field = GameRacerModel::Get();
    const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
    field->UpdatePropertyBySkills(*card);
    field->UpdatePropertyInStart();
    field->CalcRealParameterValues();
    RaceResult::Write(field->SimulateRace(card->HasSlope()));
    const auto reply = co_await RaceResultHttpClient::SaveRaceResultApi(RaceResult::PostBody(card->Id()));
    // Without a reply the player gets no result dialog and returns to the title.
    if (!reply) {
        co_await Until([] { return !GlobalValue::_isSystemWindowShown; });  // he has read why
        co_return WorldLoader::Get().ExecuteReLoadTitle();
    }
    co_await TellInDialog(Told(*card, RaceResultModel::Get()->FindPlayer()->RealOrder()));
    co_await HurryToFarm();
}
