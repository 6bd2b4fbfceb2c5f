#pragma once

#include <functional>

#include "engine/Stream.h"

// The back key, pressed for a button that is on the screen. A press that finds `mayAct` true is used up: nobody below
// hears of it.
Stream<Unit> OnBackKey(Handle<Object> button, std::function<bool()> mayAct = nullptr);

// Whether the screens are there for the player: no fade, no dialog, nobody who talks, no wait for
// the server.
bool MayGoBack();
