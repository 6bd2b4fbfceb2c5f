#pragma once

#include <vector>

#include "engine/draw/World.h"

// Small things in the air of a world, as long as the Particles of their object play: drops, dust, petals. Each goes its
// own way. assets/styles.xml has the kinds, for any `<object style="petals"/>`.
class Swarm : public Scenery {
public:
    Swarm();
    void Paint(View& view) const override;

    FIELD(Sprite, picture);
    FIELD(std::vector<Color>, colors);       // one for each, in turn
    FIELD(int, count);                       // in the air at once
    FIELD(float, seconds, size);             // how long each is there; its height in metres
    FIELD(Vector3, room, speed, difference);  // where they begin, and how: below their object, in metres and seconds
    FIELD(float, fall, growth);              // down, in metres/s²; how many times larger each is in the end
    FIELD(bool, flutters);                   // turns, and shows its narrow side

private:
    void PaintOne(View& view, int number, double age, double end) const;
};
