#pragma once

#include <functional>
#include <memory>
#include <vector>

#include "engine/Routine.h"

// All routines of the running game, oldest first.
class Routines {
public:
    void Add(std::shared_ptr<RoutineRun> run) { _runs.push_back(std::move(run)); }
    void Resume(Wait::Step step);  // those whose wait is over
    void RepeatEnded();            // restarts routines of `Repeat` that have ended
    void Sweep();                  // frees what has ended

    struct Repeating {
        std::function<bool()> isWanted;  // false once its owner is destroyed
        std::function<Running()> begin;
        Running current;
    };
    void AddRepeating(Repeating repeating);

private:
    std::vector<std::shared_ptr<RoutineRun>> _runs;
    std::vector<Repeating> _repeating;
};
