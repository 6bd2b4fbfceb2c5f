#pragma once

#include <array>
#include <string>
#include <vector>

#include "engine/draw/View.h"

// The people behind the outer rail. From near each stands on his own feet, farther away they are painted in groups.
class Crowd {
public:
    Crowd() = default;
    // What they wear or bring, and what the air mixes into them even from near.
    Crowd(const std::string& things, bool isRainy, Color haze = {0, 0, 0, 0});

    void Prepare(Painter& painter) const;  // or the race would falter when they are first seen

    // Those between here and the next place along the track.
    struct Section {
        Vector3 place, along, outward;
        std::size_t number;  // tells them from their neighbours
        bool isCheering = false;
    };
    void Paint(View& view, const Section& section) const;
    void PaintGroup(View& view, const Section& section) const;  // in one picture, which jumps as a whole: from afar

private:
    struct Side { std::vector<Figure> people, groups; };

    const Side& SideOf(const View& view, const Section& section) const;

    std::array<Side, 2> _faces, _backs;  // calm, and with their arms up
};
