#include "data/GameRaceCardModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "data/UserRacerJockeyModel.h"
#include "data/UserRacerModel.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "net/HttpClient.h"
#include "race/sim/GameRacerModel.h"
#include "store/master/MasterJockeyModel.h"

// Saves at once, because UnsavedTables cannot fetch this table again.
const Step HttpClient::Jockeys{[](const Reply& reply) { UserRacerJockeyModel::Get()->UpdateAndSave(reply["urj"]); }};

Stream<JsonClass> HttpClient::HoldRaceApi()
{
    static constexpr Api<JsonClass(int userRacerId, int raceCardId, int jockeyId)> kEnter{
        "POST r/r", {"uri", "rci", "ji"},
        {Skills, AwakeningSkills, OwnerRow, HeldRace, Racers, Items, Jockeys, Currency}};
    UserRacerAwakeningSkillModel::Get()->DeleteAll();
    const auto race = GameDataManager::Instance();
    return kEnter(GlobalValue::selectedRacerId, race->_selectRaceCardId, race->_selectJockey->Id());
}

// Never saved: the game asks for it each time it shows the races.
const Step HttpClient::EndedRaces{[](const Reply& reply) { GameRaceCardModel::Get()->UpdateAndAdd(reply["grc"]); }};

Stream<Unit> HttpClient::GetEndedRaceApi()
{
    static constexpr Api<void()> kAsk{"GET r/pr", {EndedRaces}};
    GameRacerModel::Get()->DeleteAll();
    return kAsk();
}

// A slug that has raced is not resting, whatever the reply says.
const Step HttpClient::Rested{[](const Reply& reply) {
    UserRacerModel::Get()->FindById(reply.NeedPart("ur").NeedId())->UpdateField({{"ir", false}});
}};

const Step HttpClient::RecordAsBefore{[](const Reply& reply) {
    UserRaceRecordModel::Get()->UpdateAndAdd(ValueMap{
        {"id", reply.NeedPart("urr")["id"]}, {"uram", reply.Argument(1)}, {"cli", reply.Argument(2)}});
}};
