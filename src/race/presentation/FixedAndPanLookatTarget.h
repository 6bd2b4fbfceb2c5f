#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Stands beside the track, some way ahead of the field, and lets it come: the camera on the same object looks back at
// the track, or turns after the one who leads when it is switched on.
class FixedAndPanLookatTarget : public BaseMonoBehaviour {
public:
    void OnEnable() override;
    void OnLate() override;

private:
    FIELD(float, Ahead, Outward, Height);  // of the leader, from the rail, above the turf
    FIELD(float, LookAhead);               // of the leader, too: what it sees without turning
    FIELD(bool, IsTurning);

    Row<GameRacerEntity> _racer;
};
