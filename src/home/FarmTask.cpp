/*
 * Checks the farm's needs in a fixed order and returns the first that applies, so that a later one
 * shows only when those before it are settled.
 */
#include "home/FarmTask.h"

#include <algorithm>

#include "data/SlugOver.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "framework/GameConstants.h"

namespace {
template <class Test>
Row<UserRacerEntity> FindRacer(Test test)
{
    const auto racers = UserRacerModel::Get()->FindAllRacer();
    const auto found = std::ranges::find_if(racers, test);
    // Null if no racer passes the test; otherwise the first in the list.
    return found == racers.end() ? nullptr : *found;
}
}

FarmTask FarmTask::Find()
{
    if (const auto hungry = FindRacer([](const auto& racer) { return racer->IsHungry(); })) return {Feeding, hungry};
    if (const auto tired = FindRacer([](const auto& racer) { return racer->IsMaxExhaustion(); })) return {Rest, tired};

    const SlugOver over = SlugOver::Count();
    const bool isBirthMonth = UserModel::Player()->InGameMonth() == GameConstants::Value::FoalBirthMonth;
    // In the birth month, foals without a place count as a birth. In other months the same foals
    // lead to FullGrassland, unless the stable is too full as well.
    if (isBirthMonth && (over.foals > 0 || UserRacerModel::Get()->ExsistFetus())) return {Birth};
    if (over.racers > 0) return {FullStable};
    if (over.foals > 0 || over.broodmares > 0) return {FullGrassland};
    return {};
}
