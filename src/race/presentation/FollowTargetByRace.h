#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Rides along beside the track, as near to the player's slug as both that one and the one it follows fit into the
// picture of the camera below it.
class FollowTargetByRace : public BaseMonoBehaviour {
public:
    void OnEnable() override;  // at once beside the leader, or in a replay beside the winner
    void OnLate() override;    // everybody has moved

    void SetTarget(int ranking);  // 1 is the leader
    bool ShowsOne() const { return _own.racer == _other.racer; }  // the two are too far apart

protected:
    virtual void Ride(float gapLeft);
    Vector2 Own() const { return PlaceOf(_own); }
    Vector2 Other() const { return PlaceOf(_other); }
    Vector3 EyeAt(float run) const;

    static constexpr float kArriving = 30;  // metres before the goal
    FIELD(float, Outward, Height);          // where it rides: from the rail, above the turf
    FIELD(float, Width);                    // metres of the track that it sees at least, if it shows its target

private:
    using Racer = Row<GameRacerEntity>;
    struct Shown {
        Racer racer{};
        Vector2 gap{0, 0}, gapToCome{0, 0};  // between it and what is looked at, while it turns there
    };

    static Vector2 PlaceOf(const GameRacerEntity& racer);
    static Vector2 PlaceOf(const Shown& shown) { return PlaceOf(*shown.racer) + shown.gap; }
    std::pair<Racer, Racer> Both() const;
    void TurnToBoth();
    void Turn(Shown& from, const Racer& to) const;
    float Ahead() const;

    FIELD(bool, KeepsTarget);  // until it is told of another one, whoever takes the lead
    FIELD(bool, ShowsTarget);  // alone, when both are too far apart; else the player's slug is
    FIELD(float, Reach);       // metres from the player's slug to the other one

    Racer _racer;        // whom it follows
    Shown _own, _other;  // whom it shows; the same one twice, if the two are too far apart
    float _ahead = 0;    // of the player's slug
};
