#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Stands some way ahead of the leader, and lets the field come: the camera on the same object looks back at it, or turns
// after the one who leads when it is switched on.
class FixedAndPanLookatTarget : public BaseMonoBehaviour {
public:
    void OnEnable() override;
    void OnLate() override;

private:
    FIELD(float, Ahead, Outward, Height);  // along the track, across it, above the turf
    FIELD(float, LookAhead);               // what it sees without turning
    FIELD(bool, IsTurning);

    Row<GameRacerEntity> _racer;
};
