/*
 * Turns the saved game state into the next screen. ExecuteLogin sends tutorial steps to their own
 * loaders and race states to routines that first make sure of the race or its result; a state
 * without a case goes to LandOnFarm, where FarmTask chooses the world. If a request fails, the
 * player returns to the title. If a result cannot be shown, PassOverRace takes over: back to the
 * first race in the tutorial, otherwise on to the farm. The player's row must be loaded before any
 * of this.
 */
#include "home/TitleLanding.h"

#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerAwakeningSkillModel.h"
#include "data/UserRacerModel.h"
#include "framework/state/GlobalValue.h"
#include "home/FarmTask.h"
#include "home/LocalTables.h"
#include "net/HttpClient.h"
#include "raceflow/RaceField.h"
#include "raceflow/RaceMissions.h"
#include "store/PlayerPrefRepository.h"
#include "ways/RaceView.h"
#include "ways/TutorialLevelManager.h"
#include "ways/TutorialView.h"
#include "ways/WorldLevelManager.h"

namespace {
Routine ChooseFirstSlug()
{
    co_await WorldLevelManager::Instance()->LeaveWorld();
    TutorialView::CreateFirstRacerUI();  // fades in
}

// Throws if the player has no racer, so it belongs only to states in which he already has one.
void SelectFirstRacer() { GlobalValue::selectedRacerId = UserRacerModel::Get()->FindAllRacer().at(0)->Id(); }

// True if the race card no longer exists in this version of the game.
bool IsRaceGone()
{
    // Having no race at all does not count as gone; only a race without its card does.
    const auto race = UserHoldRaceModel::Get()->First();
    return race && !race->MasterRaceCard();
}

void ShowRaceCard()
{
    LocalTables::Load(*UserRacerAwakeningSkillModel::Get());
    WorldLevelManager::Instance()->ExecuteLoadRaceCard(RaceView::CreateRaceCardUI);
}

// A player who left during the first race runs it again. The server keeps the result that it has.
void RepeatFirstRace()
{
    const auto tutorial = TutorialLevelManager::Instance();
    if (!UserHoldRaceModel::Get()->First()) return tutorial->ExecuteLoadTrainingWorld();
    // Back to the state whose case in ExecuteLogin takes the same two steps: select the first
    // racer, then load the paddock.
    UserModel::Player()->UpdateField({{"gs", static_cast<int>(GameStateEnum::TUTORIAL_PHASE4)}});
    SelectFirstRacer();
    tutorial->ExecuteLoadPaddock();
}

Routine ReturnToTitle()
{
    co_await Until([] { return !GlobalValue::_isSystemWindowShown; });  // the player was told why
    WorldLevelManager::Instance()->ExecuteReLoadTitle();
}

Routine PassOverRace()
{
    if (UserModel::Player()->IsGameStateTutorial()) co_return RepeatFirstRace();
    // The farm opens only once this request has succeeded, so that the server does not stay in the
    // race state while the player moves on.
    if (!co_await HttpClient::UpdateGameStateHomeApi()) co_return co_await ReturnToTitle();
    TitleLanding::LandOnFarm();
}

bool HasRaceResult()
{
    const auto results = UserSaveRaceResultModel::Get();
    // A stored row does not count while the preference under its table's name is 1;
    // FetchRaceResult then asks the server.
    return results->First() && PlayerPrefRepository::GetInt(results->TableName()) != 1;
}

// The result may be missing here, after a lost reply or on a new device. The server still has it.
RoutineOf<bool> FetchRaceResult() { co_return HasRaceResult() || co_await HttpClient::GetRaceResultApi(); }

bool TakeRaceResult()
{
    const auto result = UserSaveRaceResultModel::Get()->First();
    // Checked before anything is filled in, so a false return leaves the race result and the race
    // field untouched.
    if (!result || IsRaceGone()) return false;
    RaceResultModel::Get()->InitializeField(result->RaceResultList());
    RaceField::EnterHeldRace();
    return true;
}

Routine ShowRaceResult()
{
    // This must precede the fetch: a tutorial player without a result on this device runs the race
    // again instead of asking the server for one.
    if (UserModel::Player()->IsGameStateTutorial() && !HasRaceResult()) co_return RepeatFirstRace();
    if (!co_await FetchRaceResult()) co_return co_await ReturnToTitle();
    if (!TakeRaceResult()) co_return co_await PassOverRace();
    LocalTables::Load(*UserRacerAwakeningSkillModel::Get());
    WorldLevelManager::Instance()->ExecuteLoadRaceResult();
}

// A player who left before the result of his greatest race still gets its missions.
Routine ShowEnding()
{
    if (!co_await FetchRaceResult()) co_return co_await ReturnToTitle();
    // The missions are checked only after the result has been taken over. Without a usable one
    // they are skipped, but the ending is still shown.
    if (TakeRaceResult()) RaceMissions::CheckMission();
    WorldLevelManager::Instance()->ExecuteLoadEndingWorld();
}
}

void TitleLanding::ExecuteLogin()
{
    const auto tutorial = TutorialLevelManager::Instance();
    const auto worlds = WorldLevelManager::Instance();
    switch (UserModel::Player()->GameStateType()) {
    case GameStateEnum::TUTORIAL_START: return worlds->Go(ChooseFirstSlug());
    case GameStateEnum::TUTORIAL_PHASE0: return tutorial->ExecuteLoadTutorialPhase0();
    case GameStateEnum::TUTORIAL_PHASE1: return tutorial->ExecuteLoadStartTraining();
    case GameStateEnum::TUTORIAL_PHASE2:
    case GameStateEnum::TUTORIAL_PHASE3: return tutorial->ExecuteLoadTrainingWorld();
    // The selection comes first, so the chosen racer is already set when the world starts to load.
    case GameStateEnum::TUTORIAL_PHASE2A: return SelectFirstRacer(), tutorial->ExecuteLoadFeed();
    case GameStateEnum::TUTORIAL_PHASE4: return SelectFirstRacer(), tutorial->ExecuteLoadPaddock();
    case GameStateEnum::TUTORIAL_PHASE6:
    case GameStateEnum::TUTORIAL_PHASE7:
    case GameStateEnum::TUTORIAL_PHASE8: return tutorial->ExecuteLoadZoomBroodmare();

    case GameStateEnum::RACE_SELECT:
        // The cast drops what Start returns, as both branches of the conditional must be void.
        return IsRaceGone() ? void(worlds->Start(PassOverRace())) : ShowRaceCard();
    case GameStateEnum::TUTORIAL_PHASE5:
    case GameStateEnum::RACE_RESULT: return void(worlds->Start(ShowRaceResult()));
    case GameStateEnum::ENDING: return void(worlds->Start(ShowEnding()));
    default: return LandOnFarm();
    }
}

void TitleLanding::LandOnFarm()
{
    const auto worlds = WorldLevelManager::Instance();
    // The racer of the task is read only for feeding and rest; the other kinds concern no single
    // slug.
    const FarmTask task = FarmTask::Find();
    switch (task.kind) {
    case FarmTask::Feeding:
        GlobalValue::selectedRacerId = task.racer->Id();
        return worlds->ExecuteLoadFeed();
    case FarmTask::Rest: return worlds->ExecuteLoadExhaustion(task.racer);
    case FarmTask::Birth: return worlds->ExecuteLoadBirthWorld();
    case FarmTask::FullStable: return worlds->ExecuteLoadTraining(nullptr, true);
    case FarmTask::FullGrassland: return worlds->ExecuteLoadGarden(nullptr, true);
    case FarmTask::None: return worlds->ExecuteLoadGarden();
    }
}
