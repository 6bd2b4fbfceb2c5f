#pragma once

#include "engine/ui/Button.h"
#include "racer/BaseSlugProperty.h"
#include "racer/BaseUserRacerPresenter.h"
#include "racer/SlugDetail3Property.h"

// The card of a racer above the screens of its care. It is updated each month, and its button opens the details.
class UserRacerInfo1 : public BaseUserRacerPresenter {
public:
    void OnStart() override;

    void RemoveDetailButton();
    void DisableDetailButton();  // may be called before OnStart
    void ExecuteTrainingEffectAnimation() { SlugDetail3Property.ExecuteTrainingEffectAnimation(); }
    void ApplyTrainigEffect() { SlugDetail3Property.ApplyTrainigEffect(Host()); }

private:
    FIELD(Optional<Button>, DetailButton);
    FIELD(::BaseSlugProperty, BaseSlugProperty);
    FIELD(::SlugDetail3Property, SlugDetail3Property);
};
