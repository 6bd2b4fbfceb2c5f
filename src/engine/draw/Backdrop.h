#pragma once

#include "engine/Component.h"
#include "engine/draw/Sprite.h"

// A picture that fills the window behind all canvases: the sky, the farm. Those farther away, by their place in the
// world, are painted first.
class Backdrop : public Component {
public:
    FIELD(Sprite, picture);
};
