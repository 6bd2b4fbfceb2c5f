/*
 * Fills the row of one child from its entry in the pregnancy history.
 */
#include "breeding/BreedBroodmareListNodePresenter.h"

#include "framework/GameConstants.h"
#include "framework/text/Format.h"

namespace {
const ComponentType<BreedBroodmareListNodePresenter> kType;
}

void BreedBroodmareListNodePresenter::Show(const Row<UserRacerPregnancyHistoryEntity>& birth)
{
    // The division drops the months. With twelve months in a year, a mating at game time 15 gives
    // 15 / 12 + 2 = 3, the year after the mating.
    const int yearOfBirth = birth->PregnancyGameTime() / GameConstants::Value::MonthsInYear + 2;  // counted from 1
    SlugIconProperty.Initialize(birth, -birth->MonthsToBirth());
    NameValue->text = birth->Name();
    SexValue->text = birth->SexName();
    YearValue->text = Format(GameConstants::String::CountYear, {yearOfBirth});
    HomeTownValue->text = birth->HomeTownName();
    SireNameValue->text = Format(GameConstants::String::Sire, {birth->SireName()});
}
