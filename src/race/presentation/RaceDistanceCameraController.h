#pragma once

#include "framework/BaseMonoBehaviour.h"

// Keeps a camera far beside the field, so that everybody is seen from the first to the last.
class RaceDistanceCameraController : public BaseMonoBehaviour {
public:
    void OnLate() override;

private:
    Vector3 OnLine(const Object& racer) const;
    float FindRequiredSize(Vector3 center) const;

    FIELD(bool, IsInCamera);        // inside the course
    FIELD(float, DistanceToTarget);
    FIELD(Vector3, ManualPositionOffset);
    FIELD(float, MinFieldOfView, MaxFieldOfView, SmoothDampTime);
};
