#pragma once

#include <string>

#include "Http.h"

// Stands in for the support desk: stores the player's letters in letters.txt in `folder`.
namespace server::Letters {
HttpReply Keep(const std::string& folder, const HttpRequest& letter);
}
