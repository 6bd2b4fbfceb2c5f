#pragma once

#include "engine/Component.h"

// The end of a month, the clock of the whole game: what speaks against it, the server's word, and who has to say goodbye.
namespace MonthAdvance {
Routine Run(Handle<Component> screen);
}
