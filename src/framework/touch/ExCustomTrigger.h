#pragma once

#include <string>

#include "engine/Stream.h"
#include "engine/Vector.h"

class Button;
class Component;
class Dropdown;

// The player's touches as streams: `ExCustomTrigger::OnClick(OkButton).Subscribe(this, [this] { … })`. Most emit the
// touched object, and end when it is destroyed.
namespace ExCustomTrigger {
// Each tap plays the sound, unless its name is empty, and animates the button. The last call for a button sets both for
// all its subscribers. If `button` is null, the stream is empty.
Stream<Handle<Object>> OnClick(Handle<Button> button, const std::string& audioClipKey = "se_16", bool animation = true);
Stream<Handle<Object>> OnClick(Handle<Dropdown> dropdown, const std::string& audioClipKey = "se_16",
                               bool animation = true);
// Emits taps to the subscribers of OnClick at once, without a sound.
void OnForceClick(Handle<Button> button, int clickCount = 1);

Stream<Handle<Object>> OnDoubleClick(Handle<Button> button);
Stream<Handle<Object>> OnLongClick(Handle<Button> button);
// Emits at the press and, while the button is held, every `repeatSpanFrame` frames from `repeatStartFrame` on.
Stream<Unit> OnClickLongDown(Handle<Button> button, int repeatStartFrame, int repeatSpanFrame);

// Touches of an object in the world, or of others with the same name. At most one in half a second.
Stream<Handle<Object>> OnTouch3DGameObject(Handle<Object> object);
// Emits the place where a touch ends, even on a button, while the component's object is active. Then ignores others for
// `coolDownTime` milliseconds.
Stream<Vector2> OnScreenTouch(Handle<Component> component, float coolDownTime = 500);
}
