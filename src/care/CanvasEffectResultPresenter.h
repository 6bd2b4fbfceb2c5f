#pragma once

#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/TrainingView.h"

// What a meal or a rest does for a slug. The way leads back to the camp, or from the bowl to a rest that must be.
class CanvasEffectResultPresenter : public BaseViewPresenter<TrainingView> {
public:
    void OnStart() override;

private:
    Routine ShowMeal();
    Routine ShowRest();
    Routine LoadTraining() const;

    FIELD(Handle<Object>, ResultFeed);
    FIELD(Handle<Text>, WeightValuetext, ExhaustionValuetext);
    FIELD(Handle<Slider>, BeforeSlider);  // of the exhaustion
};
