/*
 * Lists a broodmare's children when the panel starts, the latest mating first. Her id is taken
 * from the name of the host object, so that must be set beforehand.
 */
#include "breeding/BroodmareDetailPresenter.h"

#include "breeding/BreedBroodmareListNodePresenter.h"
#include "framework/ExCollection.h"
#include "framework/ExNumber.h"
#include "ui/FillList.h"

namespace {
const ComponentType<BroodmareDetailPresenter> kType;
}

void BroodmareDetailPresenter::OnStart()
{
    const int broodmareId = ExNumber::ToInt(Host()->Name(), 0);
    auto births = UserRacerPregnancyHistoryModel::Get()->FindAllPregnancyHistoryByBroodmareId(broodmareId);
    // Births without a name yet are left out.
    std::erase_if(births, [](const auto& birth) { return birth->Name().empty(); });
    FillList<BreedBroodmareListNodePresenter>(
        BreedListScrollView,
        ExCollection::OrderByDescending(births, [](const auto& birth) { return birth->PregnancyGameTime(); }));
}
