#pragma once

#include "framework/BasePresenter.h"
#include "race/presentation/CameraView.h"

// Shows what another camera sees in a picture of its own, which slides in from the left while it is wanted.
class CutInPresenter : public BasePresenter {
public:
    void OnStart() override;

private:
    virtual Handle<Camera> WantedCamera() const = 0;  // none: the picture leaves
    Routine Show(Handle<Camera> camera);

    FIELD(Handle<Object>, CutIn);
    FIELD(Handle<CameraView>, Picture);

    Vector2 _place{0, 0};
    Running _sliding;
};
