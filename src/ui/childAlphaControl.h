#pragma once

#include "engine/Color.h"
#include "engine/Component.h"

// Tints all that is tagged "AlphaControl", so that an animation can let it vanish together.
class childAlphaControl : public Component {
public:
    void OnFrame() override;

    FIELD(Color, _color);
};
