/*
 * Names the camp after the player's master stable, or with an empty text if there is none, and
 * leads out to the garden.
 */
#include "home/TrainingCampPresenter.h"

#include "data/UserModel.h"
#include "store/master/MasterStableModel.h"
#include "ways/WorldLevelManager.h"

namespace {
const ComponentType<TrainingCampPresenter> kType;
}

std::string TrainingCampPresenter::HomeName() const
{
    const auto stable = UserModel::Player()->MasterStable();
    return stable ? stable->Name() : "";
}

void TrainingCampPresenter::Leave() const
{
    WorldLevelManager::Instance()->ExecuteLoadGarden();
}
