#pragma once

#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/EnergyRecoveryView.h"

// The result of new energy: the sire's gauge fills up, and his matings are counted.
class EnergyResultPresenter : public BaseViewPresenter<EnergyRecoveryView> {
public:
    void OnStart() override;

private:
    void ShowIncreaseBreedCount(int count) const;
    Routine AnimateSliderOverTime() const;
    Routine Congratulate() const;

    FIELD(Handle<Object>, UserSireInfo);
    FIELD(Handle<Text>, BreedCountValue, EnergyValue);
    FIELD(Handle<Slider>, EnergySlider);

    int _before = 0, _after = 0;
};
