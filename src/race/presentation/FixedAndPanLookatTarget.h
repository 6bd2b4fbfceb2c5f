#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Places its camera some way ahead of the leader, where it waits for the field. The camera then turns after the racer
// that led when it was switched on, within RotationRange.
class FixedAndPanLookatTarget : public BaseMonoBehaviour {
public:
    void OnEnable() override;
    void OnLate() override;

private:
    FIELD(float, Ahead, Outward, Height);  // metres along the track, across it, above the turf
    FIELD(float, LookAhead);               // metres before the leader: where it looks at first
    FIELD(Vector2, RotationRange);         // degrees in all, up and down, and to the sides; 0 does not turn
    FIELD(float, FollowSpeed);             // seconds

    Row<GameRacerEntity> _racer;
    Vector2 _original{0, 0}, _turned{0, 0};
    double _quickUntil = 0;
};
