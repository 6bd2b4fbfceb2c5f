#pragma once

#include "engine/Color.h"
#include "engine/Component.h"

// A colour over everything that the camera on the same object sees.
class PostEffect : public Component {
public:
    FIELD(Color, effect);
};
