#pragma once

#include "engine/Handle.h"

class Button;

namespace ButtonUtil {
// Silences it: a button that nobody listens to stays as it is.
void DisableButton(Handle<Button> button);
}
