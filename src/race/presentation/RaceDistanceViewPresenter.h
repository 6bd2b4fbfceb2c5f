#pragma once

#include "framework/BasePresenter.h"
#include "race/presentation/CameraView.h"

// The whole field from afar, in a small picture that slides in on some blocks of the course.
class RaceDistanceViewPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    Routine Show(Handle<Camera> camera);

    FIELD(Handle<Object>, Panorama);
    FIELD(Handle<CameraView>, Picture);

    Vector2 _place{0, 0};
    Running _sliding;
};
