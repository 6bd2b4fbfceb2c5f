#pragma once

#include "engine/space/Camera.h"
#include "framework/BasePresenter.h"
#include "framework/RaceCameraEnum.h"

// The cameras of a race, of which one is live. Each is the child of a rig, and only the live one's is active.
class RaceCameraManager : public BasePresenter {
public:
    static Handle<RaceCameraManager> Find();  // none outside a race

    void FollowRace();  // from the gate on

    void DisableAllRaceCamera();
    void SetFollowCameraTarget(int ranking);  // 1 is the leader. Not every camera can turn to one racer
    Routine SkipCameraRoutine();              // to the home straight, at once
    Routine ReplayCameraRoutine();            // the finish, until the player has seen it and the screen is dark

    Handle<Camera> CurrentCamera;

private:
    void Show(RaceCameraEnum camera);
    Routine CameraSequence();
    Routine LookAtStart();
    Routine SwitchRaceCamera(RaceCameraEnum camera);
    void RestAtGoal(float metresBefore);
};
