#pragma once

#include "race/presentation/CutInPresenter.h"

// The whole field from afar, wherever the course wants it.
class RaceDistanceViewPresenter : public CutInPresenter {
public:
    void OnStart() override;

private:
    Handle<Camera> WantedCamera() const override;
};
