#pragma once

#include <cstdint>

#include "engine/DateTime.h"

// The clocks of the running game. Game time creeps with the time scale, and rests while the window is away or the
// computer sleeps; real time does neither.
class Time {
public:
    static double Now();                // game time since the start, in seconds
    static float Delta();               // game time since the last frame
    static double RealSinceStart();     // also while the game is paused
    static std::int64_t FrameCount();
    static std::int64_t FrameOfPlay();  // thirty a second, also while paused and however many are drawn
    static float Scale();
    static void SetScale(float scale);

    static DateTime UtcNow();           // the device's clock
    static DateTime LocalNow();
    static DateTime ToLocal(DateTime universal);  // by the zone's offset at that moment
};
