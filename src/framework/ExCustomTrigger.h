#pragma once

#include <string>

#include "engine/Stream.h"
#include "engine/Vector.h"

class Button;
class Component;
class Dropdown;

// The player's touches as streams: `ExCustomTrigger::OnClick(OkButton).Subscribe(this, [this] { … })`. What is touched
// comes with them; they end with it.
namespace ExCustomTrigger {
// Each tap plays the sound, if it has a name, and moves the button: as the last one who asked for this button wants it.
// Of a missing button there are none.
Stream<Handle<Object>> OnClick(Handle<Button> button, const std::string& audioClipKey = "se_16", bool animation = true);
Stream<Handle<Object>> OnClick(Handle<Dropdown> dropdown, const std::string& audioClipKey = "se_16",
                               bool animation = true);
// Taps it at once for the player, in silence.
void OnForceClick(Handle<Button> button, int clickCount = 1);

Stream<Handle<Object>> OnDoubleClick(Handle<Button> button);
Stream<Handle<Object>> OnLongClick(Handle<Button> button);
// At the press, and while it is held from one frame on, again and again.
Stream<Unit> OnClickLongDown(Handle<Button> button, int repeatStartFrame, int repeatSpanFrame);

// Of something in the world; also of others that have its name. Twice in half a second counts once.
Stream<Handle<Object>> OnTouch3DGameObject(Handle<Object> object);
// Wherever the finger is lifted, also from a button, while the component's object is active; then not again for some
// milliseconds.
Stream<Vector2> OnScreenTouch(Handle<Component> component, float coolDownTime = 500);
}
