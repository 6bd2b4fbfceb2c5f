#pragma once

#include "engine/Log.h"

// A guard has refused and told the player why: what he has tapped ends here.
struct DrevaltException : Refusal {};
