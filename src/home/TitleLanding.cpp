#include "home/TitleLanding.h"

#include "data/UserModel.h"
#include "framework/CacheManager.h"
#include "racer/SlugWorlds.h"
#include "tutorial/TutorialLevelManager.h"
#include "tutorial/TutorialView.h"
#include "ui/FadeManager.h"
#include "ui/WorldLoader.h"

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
    if (SlugWorlds::LoadGarden) return SlugWorlds::LoadGarden(nullptr);
    CommonView::CreateToast("牧場は ただいま準備中です。");
    WorldLoader::Get().ExecuteReLoadTitle();
}
