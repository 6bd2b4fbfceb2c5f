#pragma once

#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "framework/BaseMonoBehaviour.h"

// What the chosen sires would give to the one that gets the energy, and what that costs. Updated with each choice.
class EnergyPreview : public BaseMonoBehaviour {
public:
    void OnStart() override;

private:
    static void CalculateEnergyRecoveryAndGold();
    void Show() const;

    FIELD(Handle<Text>, ResultSireEnergyValue, ChangeEnergyValue, NeedGoldValue);
    FIELD(Handle<Slider>, EnergySlider, EnergyAddSlider);
    FIELD(bool, isBrief);  // without the old value and captions, which stand beside it
};
