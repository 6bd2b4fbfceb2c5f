#pragma once

#include <functional>

#include "engine/ui/Button.h"

// Lets the button open a slug's details, over a world without its screens, again and again while the panel lives.
// Without a slug there is nothing to open: `open` is none.
void OpenDetailsByButton(Handle<Object> panel, Handle<Button> button, std::function<void()> open);
