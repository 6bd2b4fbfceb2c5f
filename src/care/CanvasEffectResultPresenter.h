#pragma once

#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "framework/BaseViewPresenter.h"
#include "ways/TrainingView.h"

// The effect of a meal or a rest on a slug. Leads back to the camp; after a meal, an exhausted slug must rest first.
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
