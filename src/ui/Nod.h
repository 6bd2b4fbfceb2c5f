#pragma once

#include "engine/Handle.h"

class Object;

// Whoever talks nods, once for each line or page. `portrait` shows the speaker.
void Nod(Handle<Object> portrait);
