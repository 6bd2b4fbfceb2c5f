#pragma once

#include <string>

#include "engine/Routine.h"

class Text;

// Types a comment into `value`, letter by letter, and pauses at its end. Does nothing if the comment is empty.
Routine TypeComment(Handle<Text> value, std::string comment);
