#include "tutorial/HurriedTutorial.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameDataManager.h"
#include "framework/GlobalValue.h"
#include "net/HttpClient.h"
#include "net/RaceResultHttpClient.h"

namespace {
constexpr int kFirstRace = 303, kApprentice = 1;

Row<UserRacerEntity> FirstRacer()
{
    const auto racer = UserRacerModel::Get()->FindAllRacer().at(0);
    GlobalValue::selectedRacerId = racer->Id();
    return racer;
}

Stream<JsonClass> WinFirstRace()
{
    const auto racer = FirstRacer();
    return RaceResultHttpClient::Phase5({{"uri", racer->Id()}, {"rci", kFirstRace}, {"ro", 1}, {"rt", 95432.6},
                                         {"ji", kApprentice}, {"m", 1.5}, {"rsti", 2}, {"tsi", R"({"rrl":[]})"}},
                                        racer->AgeMonth(), racer->ClassId());
}

Stream<JsonClass> NextStep(GameStateEnum state)
{
    const auto racers = UserRacerModel::Get();
    switch (state) {
    case GameStateEnum::TUTORIAL_PHASE1: return HttpClient::Phase2(racers->FindAllChild().at(0)->Id());
    case GameStateEnum::TUTORIAL_PHASE2: return FirstRacer(), HttpClient::Phase2a();
    case GameStateEnum::TUTORIAL_PHASE2A: return FirstRacer(), HttpClient::Phase3();
    case GameStateEnum::TUTORIAL_PHASE3:
        FirstRacer();
        GameDataManager::Instance()->_selectRaceCardId = kFirstRace;
        return HttpClient::Phase4();
    case GameStateEnum::TUTORIAL_PHASE4: return WinFirstRace();
    case GameStateEnum::TUTORIAL_PHASE5: return HttpClient::Phase6();
    case GameStateEnum::TUTORIAL_PHASE6: return HttpClient::Phase7();
    case GameStateEnum::TUTORIAL_PHASE7:
        return HttpClient::Phase8(racers->FindAllSire().at(0)->Id(), racers->FindAllBroodMare().at(0)->Id());
    default: return HttpClient::Finish();
    }
}
}

RoutineOf<bool> HurryThroughTutorial()
{
    while (UserModel::Player()->IsGameStateTutorial()) {
        const auto reply = co_await NextStep(UserModel::Player()->GameStateType());
        if (!reply) co_return false;
    }
    co_return true;
}
