#pragma once

#include "engine/space/Camera.h"
#include "framework/BaseMonoBehaviour.h"

// Keeps the camera below it far beside the field, so that everybody is seen from the first to the last.
class RaceDistanceCameraController : public BaseMonoBehaviour {
public:
    void OnStart() override;
    void OnLate() override;

private:
    const Object& RacerObject(int id) const { return *_racers.at(static_cast<std::size_t>(id - 1)); }
    Vector3 OnLine(const Object& racer) const;
    float FindRequiredSize(Vector3 center) const;
    void AdjustCameraY(Vector3 center) const;

    FIELD(bool, IsInCamera);        // inside the course
    FIELD(float, DistanceToTarget);
    FIELD(Vector3, ManualPositionOffset);
    FIELD(float, MinFieldOfView, MaxFieldOfView, SmoothDampTime);
    FIELD(float, Min_ViewPort_Y, AdjustCameraYSmoothDampTime);  // height of the field in the picture, 0 to 1

    Handle<Camera> _camera;
    std::vector<Handle<Object>> _racers;  // in the order of their numbers, from the start on
    bool _isClockwise = false;
};
