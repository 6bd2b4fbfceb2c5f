#pragma once

#include "engine/Color.h"
#include "engine/draw/Sprite.h"
#include "engine/space/Renderer.h"

class Painter;
struct Area;

// A picture that fills the window behind all else: the sky, the farm. Those farther away, by their place in the world,
// are painted first.
class Backdrop : public Component {
public:
    FIELD(Sprite, picture);
};

// A flat picture that stands in the world, upright and with its face to the camera. It fits into the renderer's box.
class Standee : public Renderer {
public:
    virtual void Paint(Painter& painter, const Area& area, const Camera& camera) const;

    FIELD(Sprite, picture);
    FIELD(Color, color);
    FIELD(bool, isMirrored);
};

// What lies behind the canvases.
namespace World {
bool Paint(Painter& painter);  // false when the scene has no world
}
