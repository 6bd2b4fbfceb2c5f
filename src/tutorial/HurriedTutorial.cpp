/*
 * Plays the rest of the tutorial by sending its requests one after another. Hurry reads the
 * player's state, lets NextStep send the request that follows from it, and repeats until the state
 * is no longer one of the tutorial. It relies on the requests to move the state on, since nothing
 * here sets it. The first failed request ends the loop, and HurryToFarm then does not go to the
 * farm.
 */
#include "tutorial/HurriedTutorial.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameDataManager.h"
#include "framework/GlobalValue.h"
#include "home/TitleLanding.h"
#include "net/HttpClient.h"
#include "net/RaceResultHttpClient.h"
#include "ui/FadeManager.h"
#include "ui/WorldLoader.h"

namespace {
constexpr int kFirstRace = 303, kApprentice = 1;

// Also makes this racer the selected one. The steps from PHASE2 to PHASE4 each call it, because
// the routine may begin at any of them.
Row<UserRacerEntity> FirstRacer()
{
    const auto racer = UserRacerModel::Get()->FindAllRacer().at(0);
    GlobalValue::selectedRacerId = racer->Id();
    return racer;
}

Stream<JsonClass> WinFirstRace()
{
    const auto racer = FirstRacer();
    // The result is made up: `ro` is 1, the field that SkipTutorial fills with the player's order.
    return RaceResultHttpClient::Phase5({{"uri", racer->Id()}, {"rci", kFirstRace}, {"ro", 1}, {"rt", 95432.6},
                                         {"ji", kApprentice}, {"m", 1.5}, {"rsti", 2}, {"tsi", R"({"rrl":[]})"}},
                                        racer->AgeMonth(), racer->ClassId());
}

Stream<Unit> NextStep(GameStateEnum state)
{
    const auto racers = UserRacerModel::Get();
    switch (state) {
    case GameStateEnum::TUTORIAL_PHASE1: return HttpClient::Phase2(racers->FindAllChild().at(0)->Id()).AsUnit();
    // The comma runs FirstRacer for its effect; the request alone is returned.
    case GameStateEnum::TUTORIAL_PHASE2: return FirstRacer(), HttpClient::Phase2a().AsUnit();
    case GameStateEnum::TUTORIAL_PHASE2A: return FirstRacer(), HttpClient::Phase3().AsUnit();
    case GameStateEnum::TUTORIAL_PHASE3:
        FirstRacer();
        GameDataManager::Instance()->_selectRaceCardId = kFirstRace;
        return HttpClient::Phase4().AsUnit();
    case GameStateEnum::TUTORIAL_PHASE4: return WinFirstRace().AsUnit();
    case GameStateEnum::TUTORIAL_PHASE5: return HttpClient::Phase6().AsUnit();
    case GameStateEnum::TUTORIAL_PHASE6: return HttpClient::Phase7().AsUnit();
    case GameStateEnum::TUTORIAL_PHASE7:
        return HttpClient::Phase8(racers->FindAllSire().at(0)->Id(), racers->FindAllBroodMare().at(0)->Id()).AsUnit();
    default: return HttpClient::Finish().AsUnit();
    }
}

RoutineOf<bool> Hurry()
{
    while (UserModel::Player()->IsGameStateTutorial()) {
        const auto reply = co_await NextStep(UserModel::Player()->GameStateType());
        if (!reply) co_return false;
    }
    // Sent even if the loop had nothing to do, and its failure counts like that of a step.
    const auto home = co_await HttpClient::UpdateGameStateHomeApi();
    co_return static_cast<bool>(home);
}
}

Routine HurryToFarm()
{
    if (co_await Hurry()) co_return TitleLanding::LandOnFarm();
    co_await Until([] { return !GlobalValue::_isSystemWindowShown; });  // he has read why
    if (!FadeManager::IsFading().Value()) WorldLoader::Get().ExecuteReLoadTitle();
}
