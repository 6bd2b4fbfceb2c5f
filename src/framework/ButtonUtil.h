#pragma once

#include <vector>

#include "engine/Stream.h"
#include "engine/draw/Painter.h"

class Button;

// Switches buttons on and off.
namespace ButtonUtil {
// Silences it: a button that nobody listens to stays as it is.
void DisableButton(Handle<Button> button);
void InteractableButtons(bool interactable, const std::vector<Handle<Button>>& buttons);

// Of a group of which one is chosen: the first is left, the second taken.
void ChangeButtonSprite(Handle<Object> btn1, Handle<Object> btn2, const Sprite& disableSprite,
                        const Sprite& selectSprite);
// The same at each tap after the first, as long as the owner lives.
void ChangeButtonSprite(const Stream<Handle<Object>>& mergeButtons, const Sprite& disableSprite,
                        const Sprite& selectSprite, Handle<Object> owner);
}
