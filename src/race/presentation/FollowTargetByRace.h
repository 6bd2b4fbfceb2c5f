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
    bool ShowsOne() const { return _own.racer == _other.racer; }  // the two are too far apart

private:
    using Racer = Row<GameRacerEntity>;
    struct Shown {
        Racer racer{};
        Vector2 gap{0, 0}, gapToCome{0, 0};  // between it and what is looked at, while it turns there
    };

    float EndFor(const GameRacerEntity& racer) const;
    Vector2 PlaceOf(const GameRacerEntity& racer) const;
    Vector2 PlaceOf(const Shown& shown) const { return PlaceOf(*shown.racer) + shown.gap; }
    Racer OrNext(const Racer& racer) const;
    std::pair<Racer, Racer> Both() const;
    void TurnToBoth();
    void Turn(Shown& from, const Racer& to) const;
    float Start() const;
    float Ahead() const;
    float Arriving() const;
    Vector3 EyeAt(float run) const;
    void Ride();

    FIELD(bool, KeepsTarget);       // until it is told of another one, whoever takes the lead
    FIELD(bool, IsBeforeBoth);      // lets them come; else it looks past the player's slug at the other one
    FIELD(bool, ShowsTarget);       // alone, when both are too far apart; else the player's slug is
    FIELD(float, Outward, Height);  // where it rides: from the rail, above the turf
    FIELD(float, LookAbove);        // their heads
    FIELD(float, Reach);            // metres from the player's slug to the other one
    FIELD(float, RestBefore);       // metres before the goal: from there on it comes to rest
    FIELD(float, RunOut);           // metres behind it: so far one sees the player's slug run on

    Racer _racer;        // whom it follows
    Shown _own, _other;  // whom it shows; the same one twice, if the two are too far apart
    float _ahead = 0;    // of its start
    bool _isAtGoal = false;
};
