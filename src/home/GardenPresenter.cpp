#include "home/GardenPresenter.h"

#include "data/UserAccountModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "home/WorldLevelManager.h"
#include "racer/WorldCamera.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "ui/CommentaryManager.h"
#include "ui/LevelManager2.h"

namespace {
const ComponentType<GardenPresenter> kType;

constexpr const char* kFirstFoal = "オープニングムスメ";  // of the story, who keeps her name

int WaitingBonuses()
{
    const auto account = UserAccountModel::Get()->First();
    return account ? account->LoginBonusContinuationId() + account->LoginBonusTotalId() : 0;
}
}

void GardenPresenter::OnStart()
{
    HomePresenter::OnStart();
    Watch(this, [] { return UserModel::Player()->CurrentSeason(); }).Skip(1).Subscribe(this, [this] {
        if (UserRacerPregnancyHistoryModel::Get()->FindAllBirthFoal().empty()) Start(FollowSeason());
    });
    Watch(this, WaitingBonuses).Where([](int bonuses) { return bonuses == 0; }).Subscribe(this, [this] { NameNewFoal(); });
}

std::string GardenPresenter::HomeName() const
{
    const auto grassland = UserModel::Player()->MasterGrassland();
    return grassland ? grassland->Name() : "";
}

void GardenPresenter::Leave() const { WorldLevelManager::Instance()->ExecuteLoadTraining(nullptr, false); }

// The farm changes its clothes; a slug that the player looks at stays in sight.
Routine GardenPresenter::FollowSeason() const
{
    const auto racer = WorldCamera::IsZoomedIn() ? UserRacerModel::Get()->FindSelectRacerById() : nullptr;
    co_await Until([] { return !CommentaryManager::Instance()->IsShowWindow(); });
    WorldLevelManager::Instance()->ExecuteLoadGarden(racer, true, true, true, false);
}

// A foal that came as a gift still bears the name of its kind.
void GardenPresenter::NameNewFoal() const
{
    const auto& racers = UserRacerModel::Get()->FindAll();
    if (racers.empty()) return;
    const auto& newest = racers.back();
    if (newest->RacerClassType() != RacerClassEnum::CHILD || newest->ParentSourceId() != 0) return;
    if (newest->Name() == kFirstFoal || !MasterBaseRacerModel::Get()->FindByName(newest->Name())) return;

    LevelManager2::SetActiveFooterUI(false);
    LevelManager2::SetActiveHeaderUI(false);
    LevelManager2::Instance()->SetActiveRootObjectCanvas(false);
    MainView::CreateMailReceiveRacerName(newest->Id());
}
