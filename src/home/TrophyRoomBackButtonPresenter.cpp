/*
 * Takes the player from the trophy room back to the training camp or the farm, then reopens the
 * screen he had left. The button starts loading the home and hands the rest to a routine, which
 * waits for the end of the fade before it builds any UI.
 */
#include "data/UserRacerModel.h"
#include "framework/state/GlobalValue.h"
#include "ui/BackButtonPresenter.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ways/MainView.h"
#include "ways/MenuView.h"
#include "ways/WorldLevelManager.h"

namespace {
// Opens the screen from which the player came.
Routine ReopenScreen()
{
    co_await Until([] { return !FadeManager::IsFading().Value(); });
    const auto from = GlobalValue::_beforeUi;
    // With no screen on record the home stays just as it was loaded.
    if (from == GlobalValue::UiEnum::None) co_return;
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    // Any origin other than Mission ends at the owner's page of the menu.
    if (from == GlobalValue::UiEnum::Mission) {
        MainView::CreateMissionUI();
    } else {
        LevelManager2::Instance()->SetSelectedFooterUI(FooterTabs::Mode::Menu);
        MainView::CreateMenuUI();
        MenuView::CreateMenuOwnerInfo();
    }
}

// Leads out of the trophy room.
class TrophyRoomBackButtonPresenter : public BackButtonPresenter {
    void DoWhenButtonDown() override
    {
        const auto worlds = WorldLevelManager::Instance();
        const auto racer = UserRacerModel::Get()->FindSelectRacerById();
        if (GlobalValue::_beforePlace == GlobalValue::PlaceEnum::TrainingRoom) worlds->ExecuteLoadTraining(racer);
        else worlds->ExecuteLoadGarden(racer);
        worlds->Start(ReopenScreen());
    }
};
const ComponentType<TrophyRoomBackButtonPresenter> kType;
}
