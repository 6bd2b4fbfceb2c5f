#pragma once

#include "engine/Component.h"

// The end of a month: asks about what is left to do, then the server, and shows who must retire.
namespace MonthAdvance {
Routine Run(Handle<Component> screen);
}
