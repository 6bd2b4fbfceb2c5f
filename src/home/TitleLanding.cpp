#include "home/TitleLanding.h"

#include "data/UserModel.h"
#include "framework/CacheManager.h"
#include "racer/SlugWorlds.h"
#include "tutorial/TutorialLevelManager.h"
#include "tutorial/TutorialView.h"
#include "ui/FadeManager.h"
#include "ui/WorldLoader.h"

void TitleLanding::ExecuteLogin()
{
    const auto tutorial = TutorialLevelManager::Instance();
    const auto owner = UserModel::Player();
    switch (owner->GameStateType()) {
    case GameStateEnum::TUTORIAL_START:
        tutorial->Start([]() -> Routine {
            co_await FadeManager::Instance()->ExecuteFadeOut();
            CacheManager::GetClass<TutorialView>()->CreateFirstRacerUI();  // fades in
        });
        return;
    case GameStateEnum::TUTORIAL_PHASE0: return tutorial->ExecuteLoadTutorialPhase0();
    default: break;
    }
    if (owner->IsGameStateTutorial()) return tutorial->ExecuteLoadStartTraining();

    if (SlugWorlds::LoadGarden) return SlugWorlds::LoadGarden(nullptr);
    CommonView::CreateToast("牧場は ただいま準備中です。");
    WorldLoader::Get().ExecuteReLoadTitle();
}
