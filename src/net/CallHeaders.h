#pragma once

#include <initializer_list>

#include "engine/Value.h"
#include "engine/net/Http.h"

// Headers by their names, with what the server wants to know of this device and its account; `own` has other values.
HttpHeaders CallHeaders(std::initializer_list<const char*> names, const ValueMap& own = {});
