#include "home/GardenPresenter.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"
#include "home/WorldLevelManager.h"
#include "racer/WorldCamera.h"
#include "store/master/MasterGrasslandModel.h"
#include "ui/CommentaryManager.h"

namespace {
const ComponentType<GardenPresenter> kType;
}

void GardenPresenter::OnStart()
{
    HomePresenter::OnStart();
    Watch(this, [] { return UserModel::Player()->CurrentSeason(); }).Skip(1).Subscribe(this, [this] {
        if (UserRacerPregnancyHistoryModel::Get()->FindAllBirthFoal().empty()) Start(FollowSeason());
    });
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
