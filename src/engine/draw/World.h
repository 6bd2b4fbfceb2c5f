#pragma once

#include "engine/Color.h"
#include "engine/draw/Sprite.h"
#include "engine/space/Renderer.h"

class Camera;
class Painter;
class View;
struct Area;

// A picture that fills the window behind all else: the sky, the farm. Those farther away, by their place in the world,
// are painted first. The nearest says how its air colours what stands before it.
class Backdrop : public Component {
public:
    Backdrop();

    FIELD(Sprite, picture);
    FIELD(Sprite, beside);       // what a camera that turns sees to its left and right, mirrored there
    FIELD(float, drift);         // to the right, in units a second; what leaves the window comes in again
    FIELD(Color, air, weather);  // what distance mixes into scenery; a veil over all of it, the picture too
};

// A flat picture that stands in the world, upright and with its face to the camera. It fits into the renderer's box.
class Standee : public Renderer {
public:
    virtual void Paint(Painter& painter, const Area& area, const Camera& camera) const;

    FIELD(Sprite, picture);
    FIELD(Color, color);
    FIELD(bool, isMirrored);
};

// What a camera sees that is no single picture: a racecourse, a runner, the rain. It may be painted more than once in a
// frame, for each camera.
class Scenery : public Component {
public:
    virtual void Paint(View& view) const = 0;
};

// What lies behind the canvases.
namespace World {
// As the topmost camera sees it. False when the scene has no world.
bool Paint(Painter& painter);
// What this camera sees, in a part of the window: as wide as the part, and the middle of its height. Also for a screen
// that stands in the world itself, but does not show itself.
bool Paint(Painter& painter, const Camera& camera, const Area& part);
}
