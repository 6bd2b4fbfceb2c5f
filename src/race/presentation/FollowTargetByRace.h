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
    // One of the two that it shows. Whoever takes another one's place is turned to gently.
    struct Shown {
        void Become(const Row<GameRacerEntity>& other);
        Vector2 Place() const;

        Row<GameRacerEntity> racer{};
        Vector2 gap{0, 0}, gapToCome{0, 0};  // between it and what is looked at, while it turns there
    };

    std::pair<Row<GameRacerEntity>, Row<GameRacerEntity>> Both() const;
    float Start() const;
    float Ahead() const;
    float Arriving() const;
    Vector3 EyeAt(float run) const;
    void Ride();

    FIELD(bool, KeepsTarget);       // until it is told of another one, whoever takes the lead
    FIELD(bool, IsBeforeBoth);      // lets them come; else it looks past the player's slug at the other one
    FIELD(bool, ShowsTarget);       // alone, when both are too far apart; else the player's slug is
    FIELD(float, Outward, Height);  // where it rides: from the rail, above the turf
    FIELD(float, Reach);            // metres from the player's slug to the other one
    FIELD(float, RestBefore);       // metres before the goal: from there on it comes to rest

    Row<GameRacerEntity> _racer;  // whom it follows
    Shown _own, _other;
    float _ahead = 0;             // of its start
    bool _isAtGoal = false;
};
