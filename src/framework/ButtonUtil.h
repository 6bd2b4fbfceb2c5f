#pragma once

#include "engine/Handle.h"

class Button;

namespace ButtonUtil {
// Silences it, or lets it answer again, and stops its movements. A button that nobody listens to stays as it is.
void SetActiveButton(Handle<Button> button, bool active);
inline void DisableButton(Handle<Button> button) { SetActiveButton(button, false); }
}
