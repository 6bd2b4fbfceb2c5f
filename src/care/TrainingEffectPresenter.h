#pragma once

#include "care/TrainingGauge.h"
#include "framework/BasePresenter.h"

// Shows what the chosen training will do for the slug.
class TrainingEffectPresenter : public GameCore::BasePresenter {
public:
    void OnStart() override;

private:
    void Preview(int menuId) const;

    FIELD(Handle<TrainingGauge>, Speed, Stamina, Acceleration, Spirit);
};
