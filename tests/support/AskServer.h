#pragma once

#include "engine/net/Http.h"

// Has the answer of the game's own server at once, and tells it the time of the game: a test goes alike at each run,
// and its years pass in minutes.
HttpReply AskServer(const HttpRequest& request);
