#pragma once

#include <string>

#include "Http.h"

// Stands in for the support desk: stores the player's letters in letters.txt in `folder`.
namespace server::SupportDesk {
HttpReply Keep(const std::string& folder, const HttpRequest& letter);
}
