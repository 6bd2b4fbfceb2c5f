#pragma once

#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "framework/BasePresenter.h"

// Shows what the chosen training will do for the slug.
class TrainingEffectPresenter : public GameCore::BasePresenter {
public:
    void OnStart() override;

private:
    void Preview(int menuId) const;

    FIELD(Handle<Text>, SpeedRankValue, StaminaRankValue, AccelerationRankValue, SpiritRankValue);
    FIELD(Handle<Slider>, SpeedSlider, StaminaSlider, AccelerationSlider, SpiritSlider);
    FIELD(Handle<Slider>, AfterTrainingSpeedSlider, AfterTrainingStaminaSlider, AfterTrainingAccelerationSlider,
          AfterTrainingSpiritSlider);
};
