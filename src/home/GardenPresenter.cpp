/*
 * Runs the garden: it reloads the world when the season changes, and asks for names of foals that
 * came as presents. Both hang on values that are watched from OnStart on, so nothing else has to
 * call them.
 */
#include "home/GardenPresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "racer/WorldCamera.h"
#include "store/master/MasterGrasslandModel.h"
#include "ui/CommentaryManager.h"
#include "ui/FadeManager.h"
#include "ui/LevelManager2.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<GardenPresenter> kType;

bool IsBonusWaiting()
{
    const auto account = UserAccountModel::Get()->First();
    // Either id above 0 is enough.
    return account && account->LoginBonusContinuationId() + account->LoginBonusTotalId() > 0;
}

bool HasTimeForNewcomers()
{
    // The question for a name waits until the tutorial, the bonus, the fade and whatever lies on
    // the stack are over.
    return !UserModel::Player()->IsGameStateTutorial() && !IsBonusWaiting() && !FadeManager::IsFading().Value() &&
           !LevelManager2::Instance()->ExistChildInStackObject();
}
}

void GardenPresenter::OnStart()
{
    HomePresenter::OnStart();
    // Skip drops the season found at the start; otherwise each load of the garden would cause
    // another.
    Watch(this, [] { return UserModel::Player()->CurrentSeason(); }).Skip(1).Subscribe(this, [this] {
        // While births are due, the change of season does not reload the garden.
        if (UserRacerPregnancyHistoryModel::Get()->FindAllBirthFoal().empty()) Start(FollowSeason());
    });
    // The watch reports changes, so this asks once each time the conditions become true, not in
    // every frame.
    Watch(this, HasTimeForNewcomers).Where([](bool hasTime) { return hasTime; }).Subscribe(this, NameNewcomer);
}

std::string GardenPresenter::HomeName() const
{
    const auto grassland = UserModel::Player()->MasterGrassland();
    return grassland ? grassland->Name() : "";
}

void GardenPresenter::Leave() const { WorldLevelManager::Instance()->ExecuteLoadTraining(); }

// Loads the farm again for its new season. A slug that was zoomed in on stays so.
Routine GardenPresenter::FollowSeason() const
{
    // Taken before the wait, so that the slug in view at the change of season counts. Null stands
    // for no zoom.
    const auto racer = WorldCamera::IsZoomedIn() ? UserRacerModel::Get()->FindSelectRacerById() : nullptr;
    // Loading at once would cut off what the advisor is saying.
    co_await Until([] { return !CommentaryManager::Instance()->IsShowWindow(); });
    WorldLevelManager::Instance()->ExecuteLoadGarden(racer);
}

// Asks for the name of a foal that came as a present, if the game was closed before it had one.
void GardenPresenter::NameNewcomer()
{
    const auto newcomer = UserRacerModel::Get()->FindWhere([](const auto& slug) { return slug.IsUnnamedPresent(); });
    if (!newcomer) return;
    LevelManager2::SetActiveHeaderUI(false);
    MainView::CreateMailReceiveRacerName(newcomer->Id());
}
