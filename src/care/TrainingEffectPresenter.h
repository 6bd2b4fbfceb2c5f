#pragma once

#include "care/TrainingGauge.h"
#include "framework/BasePresenter.h"

// Shows what the chosen training will do for the slug; afterwards, what it has done.
class TrainingEffectPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    void Preview(int menuId) const;
    void Climb() const;

    FIELD(bool, IsAnimation);  // the training is over: shows what it has done
    FIELD(Handle<TrainingGauge>, Speed, Stamina, Acceleration, Spirit);
};
