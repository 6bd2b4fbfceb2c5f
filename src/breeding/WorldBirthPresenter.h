#pragma once

#include "engine/ui/Image.h"
#include "framework/BaseViewPresenter.h"
#include "racer/GameRacerView.h"

// A foal is born. Mother and child have a moment for themselves; then it gets its name.
class WorldBirthPresenter : public BaseViewPresenter<GameRacerView> {
public:
    void OnStart() override;

private:
    Routine Rise() const;
    void ShowMother(const UserRacerEntity& mother) const;

    FIELD(Handle<Object>, Family, Newborn, FoalSlug);
    FIELD(Handle<Image>, Lids, Skin, Stalks, Pattern, Nose, Mouth);
};
