#pragma once

#include "engine/space/Camera.h"
#include "framework/BasePresenter.h"
#include "race/presentation/RaceCameraEnum.h"

// The cameras of a race, one of which is live. Each is the child of a rig, and only the live camera's rig is active.
class RaceCameraManager : public BasePresenter {
public:
    static Handle<RaceCameraManager> Find();  // null outside a race

    void FollowRace();  // from the gate on

    void DisableAllRaceCamera();
    void SetFollowCameraTarget(int ranking);  // 1 is the leader; does nothing if the live camera cannot switch targets
    Routine SkipCameraRoutine();              // to the home straight, at once
    Routine ReplayCameraRoutine();            // the finish, for some seconds or until a touch; then fades out

    Handle<Camera> CurrentCamera;

private:
    void Show(RaceCameraEnum camera);
    Routine CameraSequence();
    Routine LookAtStart();
    Routine SwitchRaceCamera(RaceCameraEnum camera);
    void RestAtGoal(float metresBefore);
};
