#pragma once

#include <functional>
#include <string>

#include "engine/Stream.h"

// Presses of the back key while `button` is active. A press counts if `mayAct` is null or returns true. It is then used
// up, so that no other button gets it, and plays the sound `audioClipKey`, unless that is empty.
Stream<Unit> OnBackKey(Handle<Object> button, std::function<bool()> mayAct = nullptr,
                       const std::string& audioClipKey = "se_17");

// Whether the player can use the screens now: no fade, dialog or commentary window, and no wait for the server.
bool MayGoBack();
