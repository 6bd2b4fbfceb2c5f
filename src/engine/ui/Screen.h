#pragma once

#include "engine/Object.h"
#include "engine/draw/Painter.h"

// All canvases, as they lie over each other in the window. Places are the painter's: y goes down from the top left.
namespace Screen {

constexpr Vector2 kSize(640, 1136);

void Paint(Painter& painter);
void Paint(const Object& part, Painter& painter);  // alone, also of a template that never was in a scene
Handle<Object> Hit(Vector2 place);            // the topmost part that touches stop at
Vector2 MiddleOf(const Object& part);         // where it is seen

}
