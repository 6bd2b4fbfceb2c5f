#pragma once

#include "framework/BaseMonoBehaviour.h"
#include "store/Row.h"

class GameRacerEntity;

// Rides along beside a racer, and comes to rest at the goal. The camera below it shows that one and the player's. Places
// are those of the course: metres from the start, and outward from the rail.
class FollowTargetByRace : public BaseMonoBehaviour {
public:
    FollowTargetByRace();
    void OnEnable() override;  // at once beside the leader
    void OnStart() override;
    void OnLate() override;    // everybody has moved

    void SetTarget(int ranking);  // glides there; 1 is the leader

private:
    Vector2 Target() const;
    Vector2 Place() const;
    Row<GameRacerEntity> Companion() const;
    Vector2 ToCompanion() const;
    Vector2 Seat(Vector2 toCompanion) const;
    float Arriving(float restsBehind) const;

    FIELD(bool, IsInCamera);               // inside the course
    FIELD(bool, KeepsToRail);              // does not sway with the racer
    FIELD(bool, KeepsTarget);              // until it is told of another one, whoever takes the lead
    FIELD(float, DistanceToTarget, Height);
    FIELD(float, Ahead);                   // metres that it rides before the racer, and looks back
    FIELD(float, FarAside, FarAhead);      // where it rides when those two that it shows are far apart
    FIELD(float, LookHeight, LookBehind);  // of the point that it looks at, seen from the racer's nose
    FIELD(float, FollowSpeed);             // seconds that it takes to catch up
    FIELD(float, RestBefore, RestBehind);  // metres: where it leaves its racer's side, and where it stands at the end

    Row<GameRacerEntity> _racer, _companion;     // whom it shows
    Vector2 _gap{0, 0}, _companionGap{0, 0};     // between them and what is looked at, while it glides
    Vector2 _place{0, 0};
};
