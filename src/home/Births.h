#pragma once

#include "engine/Routine.h"

// Births have no world of their own yet: the foals come with a name, and the farm shows them.
Routine BringFoals();
