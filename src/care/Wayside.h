#pragma once

#include "engine/draw/World.h"

// What a slug passes on its training. It stands or lies along the x axis, as far as the camera sees.

// Things of one kind, one after the other: cabbages, lamps, houses.
class WaysideRow : public Scenery {
public:
    void Paint(View& view) const override;

    FIELD(Sprite, picture);
    FIELD(float, tall, gap);  // in metres: each, and from one to the next
};

// A track, a stream; a wall or a rail, if it is tall. In one piece, or in pieces with a gap between them.
class WaysideBand : public Scenery {
public:
    void Paint(View& view) const override;

    FIELD(Color, color);
    FIELD(float, depth, tall);
    FIELD(float, length, gap);  // of its pieces
};

// Goes along the way, with the slugs and the camera that stand on it.
class WaysideWalk : public Component {
public:
    void OnFrame() override;

    FIELD(float, speed);  // in metres a second
};
