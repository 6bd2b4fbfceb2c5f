#pragma once

#include "engine/draw/World.h"

// A cup with eye-stalks for handles. The eyes blink and look to the middle of the room; stalks and emblem turn with it.
class TrophyStandee : public Standee {
public:
    void Paint(Painter& painter, const Area& area, const Camera& camera) const override;

    FIELD(Sprite, emblem);

private:
    Sprite Part(const char* name) const { return Sprite(picture.Path() + name); }
};
