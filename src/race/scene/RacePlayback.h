#pragma once

#include "framework/BaseMonoBehaviour.h"
#include "race/sim/SimulateRace.h"

// Shows a race that was calculated: goes through its steps in game time, moves the slugs, and tells when all have
// arrived.
class RacePlayback : public BaseMonoBehaviour {
public:
    void Begin(SimulatedRace race);  // everybody stands in the gate
    void PlaceRacers();
    void GoToLastBlock();
    void GoToFinish();               // the first racer has 28 m to go
    void Stop();                     // also ends the slow motion

    bool IsInLastBlock() const { return _step >= LastBlock(); }
    const std::vector<Handle<Object>>& Racers() const { return _racers; }  // in the order of their numbers

    void OnFrame() override;
    void OnDestroy() override;  // calls Stop

private:
    int LastBlock() const { return _race.skipSteps.rbegin()->second; }
    void GoTo(int step);
    void Advance(float seconds);
    void Move() const;
    void ShowWeariness() const;
    bool IsAnyoneArriving() const;

    SimulatedRace _race;
    bool _isClockwise = false;
    std::vector<Handle<Object>> _racers;
    int _step = 0;
    float _time = 0;  // seconds since that step began
};
