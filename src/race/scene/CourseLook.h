#pragma once

#include <span>

#include "engine/Color.h"
#include "engine/Vector.h"

// A board of an arch, across the track. In metres: outward from the inside rail, upward, and along the track.
struct Board {
    float from, to, low, high, along;
    Color color;
};

// How a racecourse looks, whatever its blocks. Pictures lie below assets/Pictures/course/.
struct CourseLook {
    int placeId;
    Color around, turf, band, path, air;  // air: the sky's lower colour
    const char *sky, *horizon, *landmark;
    float landmarkDegrees;                // where it stands on the horizon
    std::span<const char* const> trees;
    const char* crowd;                    // from the front; "_back" from behind, "_rain" under an umbrella
    Vector2 water;                        // from and to, outside the track; (0, 0) without
    std::span<const Board> arch;          // over the gate

    static const CourseLook& Of(int placeId);  // one that has none of its own looks like the first
};
