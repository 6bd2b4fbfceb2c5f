#pragma once

#include <initializer_list>

#include "engine/Value.h"
#include "engine/net/Http.h"

// The headers `names`, with their values for this device and its account. Values in `own` take precedence.
HttpHeaders CallHeaders(std::initializer_list<const char*> names, const ValueMap& own = {});
