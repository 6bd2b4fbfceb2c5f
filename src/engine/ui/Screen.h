#pragma once

#include "engine/Object.h"
#include "engine/draw/Painter.h"

// All canvases of the window. Places are as for Painter: y goes down from the top left.
namespace Screen {

constexpr Vector2 kSize(640, 1136);

void Paint(Painter& painter);
void Paint(const Object& part, Painter& painter);  // only this part; it may be a template outside any scene
Handle<Object> Hit(Vector2 place);            // the topmost touch target there, or null
Vector2 MiddleOf(const Object& part);         // where its centre is on the screen

}
