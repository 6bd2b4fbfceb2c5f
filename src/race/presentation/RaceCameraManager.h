#pragma once

#include "engine/space/Camera.h"
#include "framework/BasePresenter.h"

// The cameras of a race, of which one is live.
class RaceCameraManager : public BasePresenter {
public:
    static Handle<RaceCameraManager> Find();  // none outside a race

    void DisableAllRaceCamera();
    void SetFollowCameraTarget(int ranking);  // 1 is the leader. Not every camera can turn to one racer

    Handle<Camera> CurrentCamera;
};
