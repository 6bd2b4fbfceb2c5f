#pragma once

#include "engine/draw/World.h"

// A cup with stalks for handles. Its eyes blink, and follow whoever stands in the middle of the room; when it turns round
// its foot, what sticks out of it turns along.
class TrophyStandee : public Standee {
public:
    void Paint(Painter& painter, const Area& area, const Camera& camera) const override;

    FIELD(Sprite, emblem);

private:
    Sprite Part(const char* name) const { return Sprite(picture.Path() + name); }
};
