/*
 * Opens the naming of the first slug behind a fade, or completes the tutorial and lands on the
 * farm, with the title as the way back after a failure.
 */
#include "tutorial/TutorialLevelManager.h"

#include "framework/CacheManager.h"
#include "framework/GlobalValue.h"
#include "home/TitleLanding.h"
#include "tutorial/HurriedTutorial.h"
#include "tutorial/TutorialView.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"
#include "ui/WorldLoader.h"

namespace {
const ComponentType<TutorialLevelManager> kType;
}

Routine TutorialLevelManager::LoadTutorialPhase0()
{
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await FadeManager::Instance()->ExecuteFadeOut();
    // Done after the fade has ended, so the old screens do not vanish before the player's eyes.
    LevelManager2::Instance()->ClearAllUI();
    CacheManager::GetClass<TutorialView>()->CreateSubmitFirstRacerNameUI();  // fades in
}

void TutorialLevelManager::ExecuteLoadStartTraining()
{
    // The lambda must capture nothing: its closure dies at the end of this statement, while the
    // routine goes on.
    Start([]() -> Routine {
        if (co_await HurryThroughTutorial()) co_return TitleLanding::LandOnFarm();
        co_await Until([] { return !GlobalValue::_isSystemWindowShown; });  // he has read why
        if (!FadeManager::IsFading().Value()) WorldLoader::Get().ExecuteReLoadTitle();
    });
}
