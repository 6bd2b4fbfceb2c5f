#pragma once

#include "engine/Log.h"

// Thrown when a check of DrevaltValidation refuses an action. It only ends the handling of the tap.
struct DrevaltException : Refusal {};
