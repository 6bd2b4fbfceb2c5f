/*
 * Sends the requests of the tutorial from Phase0 to Finish in a fixed order, and stops at the
 * first that fails. Between them it makes the player's choices: the first foal, the first race,
 * the first sire and broodmare. No race is run; SimulateRace builds a result from the racers in
 * GameRacerModel. Steps that succeeded are not undone here when a later one fails.
 */
#include "tutorial/SkipTutorial.h"

#include "data/RaceResultModel.h"
#include "data/UserRacerModel.h"
#include "framework/state/GameDataManager.h"
#include "net/HttpClient.h"
#include "net/RaceResultHttpClient.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceResult.h"
#include "raceflow/RaceField.h"

namespace {
constexpr int kFirstSlug = 1, kFirstRace = 303;

// An invented result: all arrive at the same time, and are placed in the order of their gates.
ValueMap SimulateRace()
{
    SimulatedRace race;
    for (const auto& racer : GameRacerModel::Get()->FindAll())
        race.finishers.push_back({.id = racer->Id(), .runningTime = 10});
    // PostBody is not given the race, so the result must be written before the body is built.
    RaceResult::Write(race);
    ValueMap result = RaceResult::PostBody(kFirstRace);
    result.Set("ro", RaceResultModel::Get()->FindPlayer()->Order());  // a dead heat makes all win
    return result;
}

// The list must hold at least one racer.
Row<UserRacerEntity> First(const UserRacerModel::Racers& racers) { return racers.at(0); }
}

RoutineOf<bool> SkipTutorial()
{
    const auto racers = UserRacerModel::Get();
    if (!co_await HttpClient::Phase0(kFirstSlug)) co_return false;
    const int slugId = First(racers->FindAllFoal())->Id();
    if (!co_await HttpClient::Phase1(slugId, "スキップ")) co_return false;
    if (!co_await HttpClient::Phase2(slugId)) co_return false;
    if (!co_await HttpClient::Phase2a()) co_return false;
    if (!co_await HttpClient::Phase3()) co_return false;

    GameDataManager::Instance()->_selectRaceCardId = kFirstRace;
    if (!co_await HttpClient::Phase4()) co_return false;
    RaceField::EnterHeldRace();
    // Looked up only now, so that the age and class sent with the result are those stored after
    // the steps above.
    const auto slug = racers->FindById(slugId);
    const ValueMap result = SimulateRace();
    if (!co_await RaceResultHttpClient::Phase5(result, slug->AgeMonth(), slug->ClassId())) co_return false;

    if (!co_await HttpClient::Phase6()) co_return false;
    if (!co_await HttpClient::Phase7()) co_return false;
    // The draw in Phase7 brings the first sire, so an earlier search could meet an empty list.
    const int sireId = First(racers->FindAllSire())->Id(), broodmareId = First(racers->FindAllBroodMare())->Id();
    if (!co_await HttpClient::Phase8(sireId, broodmareId)) co_return false;
    co_return static_cast<bool>(co_await HttpClient::Finish());
}
