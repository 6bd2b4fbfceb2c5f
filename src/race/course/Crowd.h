#pragma once

#include <array>
#include <string>
#include <vector>

#include "engine/draw/View.h"

// The people behind the outer rail: painted one by one near the camera, in groups farther away.
class Crowd {
public:
    Crowd() = default;
    // `things` is what they wear or carry, `haze` is mixed into their colours at any distance.
    Crowd(const std::string& things, bool isRainy, Color haze = {0, 0, 0, 0});

    void Prepare(Painter& painter) const;  // renders all pictures in advance: the race would stutter when they appear

    // The people between one place of the track and the next.
    struct Section {
        Vector3 place, along, outward;
        std::size_t number;  // selects their looks, so that neighbours differ
        bool isCheering = false;
    };
    void Paint(View& view, const Section& section) const;
    void PaintGroup(View& view, const Section& section) const;  // one picture, which jumps as a whole: for a distance

private:
    struct Side { std::vector<Figure> people, groups; };

    const Side& SideOf(const View& view, const Section& section) const;

    std::array<Side, 2> _faces, _backs;  // [0] calm, [1] cheering
};
