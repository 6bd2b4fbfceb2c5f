#pragma once

#include "engine/Color.h"
#include "engine/Component.h"

// Lies over all that the camera on the same object sees.
class PostEffect : public Component {
public:
    FIELD(Color, effect);
};
