#pragma once

#include <cstdint>

#include "engine/DateTime.h"

// The clocks of the running game. Game time runs at the time scale, and stops while the window is minimised or the
// computer sleeps. Real time always runs on.
class Time {
public:
    static double Now();                // game time since the start, in seconds
    static float Delta();               // game time since the last frame
    static double RealSinceStart();     // also while the game is paused
    static std::int64_t FrameCount();
    static std::int64_t FrameOfPlay();  // thirty a second of real time, whatever the display's frame rate
    static float Scale();
    static void SetScale(float scale);

    static DateTime UtcNow();           // the device's clock
    static void SetUtcNow(DateTime now);
    static DateTime LocalNow();
    static DateTime ToLocal(DateTime universal);  // by the zone's offset at that moment
};
