#pragma once

#include "engine/Component.h"
#include "engine/draw/Painter.h"

// Something visible on a canvas.
class Graphic : public Component {
public:
    Graphic() { isTouchTarget = true; }

    virtual void Paint(Painter& painter, const Area& area) const = 0;
    virtual float LipHeight() const { return 0; }  // how deep a button of this look sinks

    FIELD(Color, color);
    FIELD(bool, isTouchTarget);  // touches stop here, even if nothing handles them
};
