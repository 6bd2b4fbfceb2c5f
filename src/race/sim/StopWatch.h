#pragma once

#include <chrono>

// A single global stopwatch, to measure how long some work takes.
class StopWatch {
public:
    // Does nothing if it is running.
    static void Start()
    {
        if (!_isRunning) _start = Clock::now();
        _isRunning = true;
    }
    static void Stop()
    {
        _end = Clock::now();
        _isRunning = false;
    }
    static double Seconds()
    {
        return std::chrono::duration<double>((_isRunning ? Clock::now() : _end) - _start).count();
    }

private:
    using Clock = std::chrono::steady_clock;
    inline static Clock::time_point _start, _end;
    inline static bool _isRunning = false;
};
