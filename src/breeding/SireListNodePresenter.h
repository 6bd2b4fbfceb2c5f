#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ways/BreedView.h"

class UserRacerEntity;

// A sire as a line of a list, with his name and his energy. A tap proposes him for the selected broodmare.
class SireListNodePresenter : public BaseViewPresenter<BreedView> {
public:
    void Show(const Row<UserRacerEntity>& sire);

private:
    Routine OnClickSireSelectButton(int sireId) const;

    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Button>, SireSelectButton);
    FIELD(Handle<Text>, SireNameValue, HometownValue, NumberOfPossibleValue);
};
