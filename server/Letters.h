#pragma once

#include <string>

#include "Http.h"

// The support desk, at which nobody sits: what the player writes to it stays in his folder.
namespace Letters {
HttpReply Keep(const std::string& folder, const HttpRequest& letter);
}
