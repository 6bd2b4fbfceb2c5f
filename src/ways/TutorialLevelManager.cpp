/*
 * Moves a new player from one tutorial step to the next through WorldLevelManager, either by
 * handing a routine to Go or by calling one of its loaders. Three steps share ComeClose, which
 * enters a home, disables its buttons, zooms in on the first slug of a kind and then calls
 * ComeToLight.
 */
#include "ways/TutorialLevelManager.h"

#include "data/UserRacerModel.h"
#include "engine/App.h"
#include "engine/ui/Button.h"
#include "framework/touch/ButtonUtil.h"
#include "racer/WorldCamera.h"
#include "ui/LevelManager2.h"
#include "ui/LoadingManager.h"
#include "ways/TutorialView.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<TutorialLevelManager> kType;
constexpr float kFlightSeconds = 0.5f;

Routine NameFirstSlug()
{
    const auto worlds = WorldLevelManager::Instance();
    LoadingManager::Instance()->Show(LoadingManager::ShowType::FadeParallel);
    co_await worlds->LeaveWorld();
    co_await worlds->LoadGardenWorld();
    // Comes after the garden has loaded, so that the name screen opened next stands alone.
    LevelManager2::Instance()->ClearAllUI();
    TutorialView::CreateSubmitFirstRacerNameUI();  // fades in
}

// The member pointer `find` chooses the list that the slug is taken from. The home must be entered
// completely first, because the buttons and the camera used below belong to it.
Routine ComeClose(Routine home, UserRacerModel::Racers (UserRacerModel::*find)() const)
{
    co_await std::move(home);
    // Runs before the zoom, so buttons that appear later, such as those of the zoom panel, are not
    // disabled.
    for (const auto& button : App::Current().stage().FindComponents<Button>()) ButtonUtil::DisableButton(button);
    // The player must own a slug of this kind by now, since at(0) fails on an empty list.
    const auto racer = (UserRacerModel::Get().get()->*find)().at(0);
    WorldCamera::Find()->ZoomInTutorial(racer);
    // Gives the camera its half second of flight before the light comes.
    co_await Seconds(kFlightSeconds);
    WorldLevelManager::Instance()->ComeToLight();
}
}

void TutorialLevelManager::ExecuteLoadTutorialPhase0() { WorldLevelManager::Instance()->Go(NameFirstSlug()); }

void TutorialLevelManager::ExecuteLoadStartTraining()
{
    const auto worlds = WorldLevelManager::Instance();
    worlds->Go(ComeClose(worlds->EnterGarden(), &UserRacerModel::FindAllFoal));
}

void TutorialLevelManager::ExecuteLoadTrainingWorld()
{
    const auto worlds = WorldLevelManager::Instance();
    worlds->Go(ComeClose(worlds->EnterTrainingCamp(), &UserRacerModel::FindAllRacer));
}

void TutorialLevelManager::ExecuteLoadZoomBroodmare()
{
    const auto worlds = WorldLevelManager::Instance();
    worlds->Go(ComeClose(worlds->EnterGarden(), &UserRacerModel::FindAllBroodMare));
}

void TutorialLevelManager::ExecuteLoadFeed()
{
    const auto worlds = WorldLevelManager::Instance();
    worlds->Go(worlds->LoadOverCamp(UserRacerModel::Get()->FindSelectRacerById(), TutorialView::CreateFeedUI));
}

void TutorialLevelManager::ExecuteLoadFeedEffect() { WorldLevelManager::Instance()->ExecuteLoadFeedEffect(); }

void TutorialLevelManager::ExecuteLoadPaddock()
{
    WorldLevelManager::Instance()->ExecuteLoadRaceCard(TutorialView::CreateRaceCardUI);
}
