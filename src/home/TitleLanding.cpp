#include "home/TitleLanding.h"

#include "data/UserModel.h"
#include "framework/CacheManager.h"
#include "framework/GlobalValue.h"
#include "home/FarmTask.h"
#include "home/WorldLevelManager.h"
#include "tutorial/TutorialLevelManager.h"
#include "tutorial/TutorialView.h"
#include "ui/FadeManager.h"

namespace {
Routine ChooseFirstSlug()
{
    co_await FadeManager::Instance()->ExecuteFadeOut();
    CacheManager::GetClass<TutorialView>()->CreateFirstRacerUI();  // fades in
}
}

void TitleLanding::ExecuteLogin()
{
    const auto tutorial = TutorialLevelManager::Instance();
    switch (UserModel::Player()->GameStateType()) {
    case GameStateEnum::NORMAL:
    case GameStateEnum::RACE_SELECT: return LandOnFarm();
    case GameStateEnum::TUTORIAL_START: tutorial->Start(ChooseFirstSlug()); return;
    case GameStateEnum::TUTORIAL_PHASE0: return tutorial->ExecuteLoadTutorialPhase0();
    default: return tutorial->ExecuteLoadStartTraining();
    }
}

void TitleLanding::LandOnFarm()
{
    const auto worlds = WorldLevelManager::Instance();
    const FarmTask task = FarmTask::Find();
    switch (task.kind) {
    case FarmTask::Feeding:
        GlobalValue::selectedRacerId = task.racer->Id();
        return worlds->ExecuteLoadFeed();
    case FarmTask::Rest: return worlds->ExecuteLoadTraining(task.racer, false);  // close to who needs care
    case FarmTask::Birth: return worlds->ExecuteLoadBirthWorld();
    case FarmTask::FullStable:  // nobody can be sold yet: a crowded home is still a home
    case FarmTask::FullGrassland:
    case FarmTask::None: break;
    }
    worlds->ExecuteLoadGarden(nullptr, true, true, true, false);
}
