#include "home/GardenPresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "racer/WorldCamera.h"
#include "store/master/MasterBaseRacerModel.h"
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
    return account && account->LoginBonusContinuationId() + account->LoginBonusTotalId() > 0;
}

bool HasTimeForNewcomers()
{
    return !UserModel::Player()->IsGameStateTutorial() && !IsBonusWaiting() && !FadeManager::IsFading().Value() &&
           !LevelManager2::Instance()->ExistChildInStackObject();
}
}

void GardenPresenter::OnStart()
{
    HomePresenter::OnStart();
    Watch(this, [] { return UserModel::Player()->CurrentSeason(); }).Skip(1).Subscribe(this, [this] {
        if (UserRacerPregnancyHistoryModel::Get()->FindAllBirthFoal().empty()) Start(FollowSeason());
    });
    Watch(this, HasTimeForNewcomers).Where([](bool hasTime) { return hasTime; }).Subscribe(this, NameNewcomer);
}

std::string GardenPresenter::HomeName() const
{
    const auto grassland = UserModel::Player()->MasterGrassland();
    return grassland ? grassland->Name() : "";
}

void GardenPresenter::Leave() const { WorldLevelManager::Instance()->ExecuteLoadTraining(); }

// The farm changes its clothes; a slug that the player looks at stays in sight.
Routine GardenPresenter::FollowSeason() const
{
    const auto racer = WorldCamera::IsZoomedIn() ? UserRacerModel::Get()->FindSelectRacerById() : nullptr;
    co_await Until([] { return !CommentaryManager::Instance()->IsShowWindow(); });
    WorldLevelManager::Instance()->ExecuteLoadGarden(racer);
}

// A foal that was given to the player still bears the name from the catalogue.
void GardenPresenter::NameNewcomer()
{
    constexpr auto kHasItsName = "オープニングムスメ";
    const auto slugs = UserRacerModel::Get()->FindAll();
    if (slugs.empty()) return;
    const auto& last = slugs.back();
    const bool isNewcomer = last->RacerClassType() == RacerClassEnum::CHILD && last->ParentSourceId() == 0 &&
                            last->Name() != kHasItsName && MasterBaseRacerModel::Get()->FindByName(last->Name());
    if (!isNewcomer) return;
    LevelManager2::SetActiveHeaderUI(false);
    MainView::CreateMailReceiveRacerName(last->Id());
}
