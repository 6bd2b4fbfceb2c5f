#pragma once

#include "engine/Component.h"
#include "engine/draw/Painter.h"

// What is seen on a canvas.
class Graphic : public Component {
public:
    Graphic() { isTouchTarget = true; }

    virtual void Paint(Painter& painter, const Area& area) const = 0;
    virtual float LipHeight() const { return 0; }  // how deep a button of this look sinks

    FIELD(Color, color);
    FIELD(bool, isTouchTarget);  // touches stop here, also without anyone who wants them
};
