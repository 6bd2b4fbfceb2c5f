#pragma once

#include <cstddef>
#include <span>
#include <vector>

#include "race/sim/RunningParameter.h"

// A whole race as it was simulated: step k holds everybody after k steps, in entry order.
class RaceSteps {
public:
    RaceSteps() = default;
    RaceSteps(std::size_t racers, std::size_t expectedSteps) : _racers(racers)
    {
        _records.reserve(racers * expectedSteps);
    }

    void Append(const ForSkipParameter& racer) { _records.push_back(racer); }  // for all racers in turn, step by step
    int Count() const { return _racers == 0 ? 0 : static_cast<int>(_records.size() / _racers); }
    std::span<const ForSkipParameter> At(int step) const
    {
        return std::span(_records).subspan(static_cast<std::size_t>(step) * _racers, _racers);
    }

private:
    std::size_t _racers = 0;
    std::vector<ForSkipParameter> _records;
};
