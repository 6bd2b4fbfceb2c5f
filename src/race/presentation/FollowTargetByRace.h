#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Rides along beside the track, as near to the player's slug as both that one and the one it follows fit into the
// picture of the camera below it.
class FollowTargetByRace : public BaseMonoBehaviour {
public:
    void OnEnable() override;  // at once beside the leader
    void OnLate() override;    // everybody has moved

    void SetTarget(int ranking);  // 1 is the leader

private:
    Row<GameRacerEntity> Companion() const;
    Vector2 Own() const;
    Vector2 Other() const;
    float Start() const;
    float Ahead() const;
    float Arriving() const;
    Vector3 EyeAt(float run) const;
    void Ride();

    FIELD(bool, KeepsTarget);       // until it is told of another one, whoever takes the lead
    FIELD(bool, IsBeforeBoth);      // lets them come; else it looks past the player's slug at the other one
    FIELD(float, Outward, Height);  // where it rides: from the rail, above the turf
    FIELD(float, Reach);            // metres from the player's slug to the other one; 0 shows only the one it follows
    FIELD(float, RestBefore);       // metres before the goal: from there on it comes to rest

    Row<GameRacerEntity> _racer, _companion;  // whom it follows, and whom it shows beside the player's slug
    Vector2 _gap{0, 0}, _gapToCome{0, 0};     // between the companion and what is looked at, while it turns there
    float _ahead = 0;                         // of its start
};
