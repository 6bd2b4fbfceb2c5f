#pragma once

#include "engine/Row.h"
#include "framework/BaseMonoBehaviour.h"

class GameRacerEntity;

// Rides along beside the track, as near to the player's slug as both that one and the one it follows fit into the
// picture of the camera below it. Or it rides abreast of both: whoever is ahead is so in the picture, too.
class FollowTargetByRace : public BaseMonoBehaviour {
public:
    void OnEnable() override;  // at once beside the leader, or in a replay beside the winner
    void OnLate() override;    // everybody has moved

    void SetTarget(int ranking);  // 1 is the leader
    bool ShowsOne() const { return _own.racer == _other.racer; }  // the two are too far apart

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
    Vector3 EyeAt(float run) const;
    void Ride(float gapLeft);
    void RideAbreast();

    FIELD(bool, KeepsTarget);       // until it is told of another one, whoever takes the lead
    FIELD(bool, IsAbreast);         // else it looks past the player's slug at the other one
    FIELD(bool, StopsAtGoal);       // and lets all run through its picture
    FIELD(bool, ShowsTarget);       // alone, when both are too far apart; else the player's slug is
    FIELD(float, Outward, Height);  // where it rides: from the rail, above the turf
    FIELD(float, Width);            // metres of the track that it sees at least, from abreast
    FIELD(float, Nearer);           // what part of them it leaves out at the goal
    FIELD(float, LookAbove, LookAhead);  // of the turf and of both, from abreast: the line comes into view
    FIELD(float, Reach);            // metres from the player's slug to the other one

    Racer _racer;        // whom it follows
    Shown _own, _other;  // whom it shows; the same one twice, if the two are too far apart
    float _ahead = 0;    // of the player's slug
};
