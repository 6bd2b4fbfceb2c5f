#pragma once

#include <vector>

#include "engine/draw/Painter.h"
#include "racer/WorldTag.h"

// The name over the head of a slug. In a crowd it gives way to every other face, and to the names of nearer slugs.
class SlugTag : public WorldTag {
public:
    void OnLate() override;

private:
    Vector2 FindPlace(Vector2 overHead) const;
    std::vector<Area> Others() const;
    Area RoomAt(Vector2 place) const;

    FIELD(Vector2, face);  // in metres, from the tag's own place downwards

    Area _face{}, _room{};
    Vector2 _way{0, 0};  // from over its head to where it stands
};
