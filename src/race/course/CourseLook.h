#pragma once

#include <span>

#include "engine/Color.h"

// A board of an arch, across the track. In metres: outward from the inside rail, upward, and along the track. One with
// words is a sign, and is seen from the front.
struct Board {
    float from, to, low, high, along;
    Color color;
    const char* words = "";  // a letter to a line
};

// How a racecourse looks, whatever its blocks. Pictures lie below assets/Pictures/course/.
struct CourseLook {
    int placeId;
    Color around, turf, band, path, air;  // air: the sky's lower colour
    const char *sky, *horizon, *landmark;
    float landmarkDegrees;                // where it stands on the horizon
    std::span<const char* const> trees;
    const char* crowd;                    // what the people wear or bring: a class in the spectators' pictures
    float shore;                          // so far outside the track a lake begins; 0 without
    std::span<const Board> arch = {};     // over the gate: boards, a picture, or both
    const char* archPicture = nullptr;

    static const CourseLook& Of(int placeId);  // one that has none of its own looks like the first
};
