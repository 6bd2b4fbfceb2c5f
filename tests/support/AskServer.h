#pragma once

#include "engine/net/Http.h"

// Sends a request to the local game server, and waits for the reply. First sets the server's clock to the game's time:
// so a test runs the same each time, and years pass in minutes.
HttpReply AskServer(const HttpRequest& request);
