#pragma once

#include <vector>

#include "engine/draw/World.h"

// Small things that fly through the world while the Particles of their object play: drops, dust, petals. The kinds are
// styles in assets/styles.xml: `<object style="petals"/>`.
class Swarm : public Scenery {
public:
    Swarm();
    void Paint(View& view) const override;

    FIELD(Sprite, picture);
    FIELD(std::vector<Color>, colors);       // one for each, in turn
    FIELD(int, count);                       // in the air at once
    FIELD(float, seconds, size);             // how long each is there; its height in metres
    FIELD(Vector3, room, speed, difference);  // size of the start area (m); mean speed and its spread (m/s)
    FIELD(float, fall, growth);              // downwards (m/s²); final size relative to the first
    FIELD(bool, flutters);                   // turns while it flies, as petals and butterflies do

private:
    void PaintOne(View& view, int number, double age, double end) const;
};
