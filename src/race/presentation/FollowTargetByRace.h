#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Rides along beside the course with the leader, or with whomever it is told of, and comes to rest beside the goal.
class FollowTargetByRace : public BaseMonoBehaviour {
public:
    void OnStart() override;
    void OnEnable() override;  // at once beside the leader
    void OnLate() override;    // everybody has moved

    void SetTarget(int ranking);  // it glides there; 1 is the leader

    bool IsReadyStopCamera = false;  // the goal is near: it will rest there

private:
    Vector2 PlaceOfTarget() const;
    void Follow(float gapLeft);

    FIELD(bool, KeepsTarget);            // until it is told of another one, whoever takes the lead
    FIELD(bool, IsInCamera);             // inside the course
    FIELD(bool, IsStraight);             // it does not sway when its target changes lanes
    FIELD(float, FollowSpeed);           // seconds
    FIELD(float, DistanceToTarget);      // across the course
    FIELD(Vector2, CameraRigOffset);     // from there: along the course, and up
    FIELD(float, SlugCenterOffsetX, CameraOffsetPositionY);  // where it looks: behind the target, above the turf
    FIELD(float, GoalBoardLookAtSpeed);  // parts of the way a second

    Row<GameRacerEntity> _target;
    Vector2 _wayLeft{0, 0};  // to the target
};
