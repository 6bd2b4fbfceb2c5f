#pragma once

#include "engine/Color.h"
#include "engine/Component.h"

// Gives all objects tagged "AlphaControl" the colour `_color` each frame, so that an animation can fade them together.
class childAlphaControl : public Component {
public:
    void OnFrame() override;

    FIELD(Color, _color);
};
