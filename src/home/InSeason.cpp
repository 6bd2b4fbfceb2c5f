#include "home/InSeason.h"

#include "data/UserModel.h"

namespace {
const ComponentType<InSeason> kType;
}

void InSeason::OnCreate()
{
    const auto owner = UserModel::Player();
    const auto season = static_cast<std::size_t>(owner ? owner->CurrentSeason() : SeasonEnum::Spring);
    for (std::size_t i = 0; i < Host()->ChildCount(); ++i) Host()->Child(i)->SetActive(i == season);
}
