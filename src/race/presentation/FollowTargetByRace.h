#pragma once

#include "engine/Row.h"
#include "engine/space/Camera.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Moves along the course beside the leader, or beside the racer chosen by SetTarget, and stops beside the goal.
class FollowTargetByRace : public BaseMonoBehaviour {
public:
    void OnStart() override;
    void OnEnable() override;  // jumps to the leader
    void OnLate() override;    // late: all racers have moved

    void SetTarget(int ranking);  // 1 is the leader; the camera glides to the new target

    bool IsReadyStopCamera = false;  // the goal is near: the camera will stop there

private:
    Vector2 PlaceOfTarget() const;
    float Widening() const;
    void Follow(float gapLeft);

    FIELD(bool, KeepsTarget);            // stays with its target when another racer takes the lead
    FIELD(bool, IsInCamera);             // inside the course
    FIELD(bool, IsStraight);             // it does not sway when its target changes lanes
    FIELD(float, FollowSpeed);           // seconds
    FIELD(float, DistanceToTarget);      // metres across the course
    FIELD(Vector2, CameraRigOffset);     // metres from there: along the course, and up
    FIELD(float, SlugCenterOffsetX, CameraOffsetPositionY);  // where it looks: behind the target, above the turf
    FIELD(float, GoalBoardLookAtSpeed);  // part of the remaining turn per second
    FIELD(float, WiderAtGoal);           // degrees that it sees more, shortly before the goal
    FIELD(float, AheadAtGoal);           // metres that it looks further ahead there

    Handle<Camera> _camera;
    float _fieldOfView = 0;  // while the goal is far
    Row<GameRacerEntity> _target;
    Vector2 _wayLeft{0, 0};  // still to glide to a new target
};
