#pragma once

#include <functional>
#include <string>

#include "engine/Stream.h"

// The back key, pressed for a button that is on the screen. A press that finds `mayAct` true is used up: nobody below
// hears of it. It plays the sound, if it has a name.
Stream<Unit> OnBackKey(Handle<Object> button, std::function<bool()> mayAct = nullptr,
                       const std::string& audioClipKey = "se_17");

// Whether the screens are there for the player: no fade, no dialog, nobody who talks, no wait for
// the server.
bool MayGoBack();
