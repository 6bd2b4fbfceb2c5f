#pragma once

#include <string>

#include "Http.h"
#include "data/PlayerFile.h"
#include "data/World.h"
#include "store/cipher/Settings.h"

namespace server {
// Answers the game's requests: checks signatures, encrypts replies, and carries out each call completely or not at all.
class Api {
public:
    Api(const World& world, const Settings& settings, const std::string& folder, const std::string& secretOfStarter);

    HttpReply Answer(const HttpRequest& request);  // request.path is relative to the API's address
    bool IsSigned(const HttpRequest& request) const;  // with the key of this folder

private:
    std::string Act(const HttpRequest& request);
    bool IsFromStarter(const HttpRequest& request) const;

    const World& _world;
    PlayerFile _file;
    KeyBytes _replyKey, _salt;
    std::string _secretOfStarter;  // empty if none was given
};
}
