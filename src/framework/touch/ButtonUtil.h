#pragma once

#include "engine/Handle.h"

class Button;

namespace ButtonUtil {
// Enables or disables a button, and pauses its tweens. Does nothing to a button without an ObservableSingleTapTrigger.
void SetActiveButton(Handle<Button> button, bool active);
inline void DisableButton(Handle<Button> button) { SetActiveButton(button, false); }
}
