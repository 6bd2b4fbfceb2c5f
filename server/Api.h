#pragma once

#include <string>

#include "Http.h"
#include "PlayerFile.h"
#include "World.h"
#include "store/cipher/Settings.h"

// Answers the game's requests as a game server does: signed, sealed, and each as a whole or not at all.
class Api {
public:
    Api(const World& world, const Settings& settings, const std::string& folder, const std::string& secretOfStarter);

    HttpReply Answer(const HttpRequest& request);  // with the path below the API's address
    bool IsSigned(const HttpRequest& request) const;  // by the game of this folder

private:
    std::string Act(const HttpRequest& request);
    bool IsFromStarter(const HttpRequest& request) const;

    const World& _world;
    PlayerFile _file;
    KeyBytes _replyKey, _salt;
    std::string _secretOfStarter;  // empty when it has none
};
