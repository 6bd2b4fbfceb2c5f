/*
 * Declares a list row that keeps no data of its own: Show copies what it needs from the birth into
 * the icon and the texts.
 */
#pragma once

#include "data/UserRacerPregnancyHistoryModel.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/BreedView.h"

// A child of a broodmare.
class BreedBroodmareListNodePresenter : public BaseViewPresenter<BreedView> {
public:
    void Show(const Row<UserRacerPregnancyHistoryEntity>& birth);

private:
    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, NameValue, SexValue, YearValue, HomeTownValue, SireNameValue);
};
