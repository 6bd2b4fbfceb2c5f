#pragma once

#include "framework/BaseViewPresenter.h"
#include "ways/TrainingView.h"

// In the world of each training course: shows the training, lets the trainer comment on it, and opens the meal.
class TrainingAnimationPresenter : public BaseViewPresenter<TrainingView> {
public:
    void OnStart() override;

private:
    Routine Comment() const;
};
