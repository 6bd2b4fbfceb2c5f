#pragma once

#include "engine/ui/Button.h"
#include "racer/BaseSlugProperty.h"
#include "racer/BaseUserRacerPresenter.h"
#include "racer/SlugDetail3Property.h"

// The card of a racer above the screens of its care: it follows the months, and leads to all about it.
class UserRacerInfo1 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

    void RemoveDetailButton();
    void DisableDetailButton();  // also before the panel has begun
    void ExecuteTrainingEffectAnimation() { SlugDetail3Property.ExecuteTrainingEffectAnimation(); }
    void ApplyTrainigEffect() { SlugDetail3Property.ApplyTrainigEffect(Host()); }

private:
    FIELD(Optional<Button>, DetailButton);
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetail3Property, SlugDetail3Property);
};
