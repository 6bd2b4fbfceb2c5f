#pragma once

#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// The world of a birth: shows mother and child for a moment, then the form for the foal's name.
class WorldBirthPresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnStart() override;

private:
    Routine Rise() const;
    void ShowMother(const UserRacerEntity& mother) const;

    FIELD(Handle<Object>, Family, Newborn, FoalSlug);
    FIELD(Handle<Image>, Lids, Skin, Stalks, Pattern, Nose, Mouth);
};
