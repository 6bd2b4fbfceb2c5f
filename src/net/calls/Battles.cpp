/*
 * Keeps the three battle tables in step with the server and clears the missions that battles
 * fulfil. Merge builds steps that add or update rows, while TakeWhole empties a table first and
 * saves it at once. CreateRaceApi sends the player's choices for a new battle and lets its steps
 * store the reply.
 */
#include "data/GameBattleCreateModel.h"
#include "data/GameUserMissionModel.h"
#include "data/UserBattleMemberModel.h"
#include "data/UserBattleModel.h"
#include "data/UserBattleRacerModel.h"
#include "net/HttpClient.h"

namespace {
template <class Model>
std::shared_ptr<Velko::DB::IRepository> Repository() { return Model::Get(); }

template <class Model>
Step Merge(const char* key)
{
    // The step keeps the pointer, not a copy of the text, so the key must live as long as the
    // step. String literals do.
    return {.apply = [key](const Reply& reply) { Model::UpdateById(reply[key]); }, .repository = Repository<Model>};
}

template <class Model>
void TakeWhole(const Value& rows)
{
    Model::DeleteAll();
    Model::UpdateById(rows);
    // Saved here because BattlesAnew, which calls this, names no repository of its own.
    Model::Get()->SaveSync();
}
}

const Step HttpClient::BattleRacers = Merge<UserBattleRacerModel>("bur");
const Step HttpClient::BattleMembers = Merge<UserBattleMemberModel>("jr");
const Step HttpClient::Battles = Merge<UserBattleModel>("ub");

// Rewrites two tables but names just the battles as its repository. CreateRaceApi therefore also
// lists BattleMembers, which names the one for the members.
const Step HttpClient::NewBattle{
    .apply = [](const Reply& reply) {
        UserBattleMemberModel::DeleteAll();  // of the previous battle
        UserBattleMemberModel::UpdateById(reply["jr"]);
        UserBattleModel::DeleteAll();
        UserBattleModel::UpdateById(reply["ub"]);
    },
    .repository = Repository<UserBattleModel>};

// Replaces the battle tables with the server's rows. Also clears missions that a lost reply may have fulfilled.
const Step HttpClient::BattlesAnew{[](const Reply& reply) {
    // Checks the three lists before the first table is emptied, so a reply that lacks one leaves
    // the old battles in place.
    for (const char* const key : {"bur", "jr", "ub"}) reply.NeedList(key);
    TakeWhole<UserBattleRacerModel>(reply["bur"]);
    TakeWhole<UserBattleMemberModel>(reply["jr"]);
    TakeWhole<UserBattleModel>(reply["ub"]);
    const auto missions = GameUserMissionModel::Get();
    // A racer with 3 races and no win clears RecordBattle and RaceBattle, but not WinBattle.
    // Without any racer, no mission is cleared.
    for (const auto& racer : UserBattleRacerModel::FindAll()) {
        missions->ClearMission(MissionEnum::RecordBattle);
        if (racer->TotalRaces() > 0) missions->ClearMission(MissionEnum::RaceBattle);
        if (racer->TotalWins() > 0) missions->ClearMission(MissionEnum::WinBattle);
    }
}};

// Reads the id from the reply and deletes that one row. A reply without it throws before the table
// changes.
const Step HttpClient::LeftBattleRacer{
    .apply = [](const Reply& reply) { UserBattleRacerModel::DeleteById(reply.NeedPart("bur").NeedId()); },
    .repository = Repository<UserBattleRacerModel>};

const Step HttpClient::BattleEntered{
    [](const Reply&) { GameUserMissionModel::Get()->ClearMission(MissionEnum::RecordBattle); }};

const Step HttpClient::BattleRun{[](const Reply& reply) {
    GameUserMissionModel::Get()->ClearMission(MissionEnum::RaceBattle);
    // The result comes from the call's second argument, not from the reply: 1 clears WinBattle as
    // well, 2 does not.
    if (reply.Argument(1) == 1) GameUserMissionModel::Get()->ClearMission(MissionEnum::WinBattle);
}};

Stream<Unit> HttpClient::CreateRaceApi(int battleUserRacerId, const GameBattleCreateEntity& gameBattleCreate)
{
    static constexpr Api<void(ValueMap battle)> kAnnounce{
        "POST ub", {"br"}, {OwnerRow, Items, Racers, BattleRacers, BattleMembers, NewBattle}};
    return kAnnounce({{"buri", battleUserRacerId},
                      {"se", gameBattleCreate.SexId()},
                      {"ai", gameBattleCreate.AgeId()},
                      {"rri", gameBattleCreate.RankId()},
                      {"ci", gameBattleCreate.RacerColorId()},
                      {"ji", gameBattleCreate.BattleJockeyId()},
                      {"ri", gameBattleCreate.RacecourseId()},
                      {"rwi", gameBattleCreate.WeatherId()},
                      {"rci", gameBattleCreate.ConditionId()},
                      {"sh", gameBattleCreate.Hour()},
                      {"sm", gameBattleCreate.Minute()}});
}
