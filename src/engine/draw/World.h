#pragma once

#include "engine/Color.h"
#include "engine/draw/Sprite.h"
#include "engine/space/Renderer.h"

class Camera;
class Painter;
class View;
struct Area;

// A picture that fills the window behind all else: the sky, the farm. Those with a larger z are painted first. Only the
// nearest one's `air` and `weather` apply to the scenery.
class Backdrop : public Component {
public:
    Backdrop();

    FIELD(Sprite, picture);
    FIELD(Sprite, beside);       // on both sides, mirrored; if set, the picture moves when the camera turns
    FIELD(float, drift);         // to the right, in units per second; the picture repeats
    FIELD(Color, air, weather);  // colour of distant haze; veil over the picture and the scenery
};

// A flat picture that stands in the world, upright and with its face to the camera. It fits into the renderer's box.
class Standee : public Renderer {
public:
    virtual void Paint(Painter& painter, const Area& area, const Camera& camera) const;

    FIELD(Sprite, picture);
    FIELD(Color, color);
    FIELD(bool, isMirrored);
};

// Something in the world that paints itself with a View: a racecourse, a runner, the rain. Paint is called once for
// each camera, so it may be called several times in a frame.
class Scenery : public Component {
public:
    virtual void Paint(View& view) const = 0;
};

// The world behind the canvases.
namespace World {
// Paints it as the topmost camera sees it. Returns false if the scene has no world.
bool Paint(Painter& painter);
// Paints what this camera sees into a part of the window, scaled to its width and cut to its height. Can be called
// while the world is painted, for a video screen in it; that screen must not paint itself again.
bool Paint(Painter& painter, const Camera& camera, const Area& part);
}
