#include "home/FarmTask.h"

#include <algorithm>

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "store/master/MasterGrasslandModel.h"
#include "store/master/MasterStableModel.h"

namespace {
template <class Test>
Row<UserRacerEntity> FindRacer(Test test)
{
    const auto racers = UserRacerModel::Get()->FindAllRacer();
    const auto found = std::ranges::find_if(racers, test);
    return found == racers.end() ? nullptr : *found;
}

int Count(const UserRacerModel::Racers& slugs) { return static_cast<int>(slugs.size()); }
}

FarmTask FarmTask::Find()
{
    if (const auto hungry = FindRacer([](const auto& racer) { return racer->IsHungry(); })) return {Feeding, hungry};
    if (const auto tired = FindRacer([](const auto& racer) { return racer->IsMaxExhaustion(); })) return {Rest, tired};

    const auto owner = UserModel::Player();
    const auto slugs = UserRacerModel::Get();
    const auto grassland = owner->MasterGrassland();
    const bool hasTooManyFoals = Count(slugs->FindAllChild()) > grassland->RacerLimit();
    const bool isBirthMonth = owner->InGameMonth() == static_cast<int>(MonthEnum::March);
    if (isBirthMonth && (hasTooManyFoals || slugs->ExsistFetus())) return {Birth};
    if (Count(slugs->FindAllRacer()) > owner->MasterStable()->RacerLimit()) return {FullStable};
    if (hasTooManyFoals || Count(slugs->FindAllBroodMare()) > grassland->BroodmareLimit()) return {FullGrassland};
    return {};
}
