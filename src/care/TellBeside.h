#pragma once

#include <string>
#include <vector>

#include "engine/Object.h"
#include "engine/Routine.h"

// The trainer talks, page after page, and leaves a part of the screen free: it lies above his veil, and he above it. Who
// has made up his mind taps there at once. It ends before that tap is answered: `co_await` it there.
Routine TellBeside(Handle<Object> part, std::vector<std::string> messageIds);
