#pragma once

#include "engine/ui/Button.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "racer/SlugIconProperty.h"
#include "ui/CommonView.h"

// A sire in a grid of faces: his rank, his hometown, and how often he can still mate.
class SireIconPresenter : public BaseViewPresenter<CommonView> {
public:
    void Show(const Row<UserRacerEntity>& sire);
    void SetSelected(bool isSelected);
    const Row<UserRacerEntity>& sire() const { return _sire; }

    FIELD(Handle<Button>, SelectButton);

private:
    FIELD(::SlugIconProperty, SlugIconProperty);
    FIELD(Handle<Text>, RankValue, SeedCountValue);
    FIELD(Optional<Text>, HomeTownValue);
    FIELD(Handle<Object>, FrameImage, BlockImage);
    FIELD(Optional<Object>, TripleCrownImage, SextupleCrownImage, HallOfFameCrownImage, RentalImage);

    Row<UserRacerEntity> _sire;
};
