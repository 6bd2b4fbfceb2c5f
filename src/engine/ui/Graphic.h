#pragma once

#include "engine/Component.h"
#include "engine/draw/Painter.h"

// What is seen on a canvas.
class Graphic : public Component {
public:
    Graphic() { isTouchTarget = true; }

    virtual void Paint(Painter& painter, const Area& area) const = 0;

    FIELD(Color, color);
    FIELD(bool, isTouchTarget);  // touches stop here, also without anyone who wants them
};
