#pragma once

#include "framework/BaseViewPresenter.h"
#include "ways/TrainingView.h"

// Stands in the world of each training course: shows how it goes, lets the trainer speak, and leads on to the meal.
class TrainingAnimationPresenter : public BaseViewPresenter<TrainingView> {
public:
    void OnStart() override;

private:
    Routine Comment() const;
};
