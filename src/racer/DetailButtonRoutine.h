#pragma once

#include <functional>

#include "engine/ui/Button.h"

// Calls `open` at each click on the button while the panel lives, and hides the other screens. Both may be null.
void OpenDetailsByButton(Handle<Object> panel, Handle<Button> button, std::function<void()> open);
