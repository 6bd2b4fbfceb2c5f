#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Stands some way ahead of the leader, and lets the field come. The camera on the same object turns after the one who
// leads when it is switched on, as far as it can.
class FixedAndPanLookatTarget : public BaseMonoBehaviour {
public:
    void OnEnable() override;
    void OnLate() override;

private:
    FIELD(float, Ahead, Outward, Height);  // along the track, across it, above the turf
    FIELD(float, LookAhead);               // what it sees without turning
    FIELD(Vector2, RotationRange);         // in degrees, up and down, and to the sides; 0 does not turn
    FIELD(float, FollowSpeed);             // seconds

    Row<GameRacerEntity> _racer;
    Vector2 _original{0, 0}, _turned{0, 0};
    double _quickUntil = 0;
};
