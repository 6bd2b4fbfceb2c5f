#pragma once

#include "../TestFolder.h"
#include "Player.h"
#include "World.h"

// A player without a server, whose month is set at will.
struct FarmFile {
    explicit FarmFile(int month)
    {
        player.owners.Add({.id = Player::kOnly, .state = GameState::Normal, .month = month,
                           .grasslandContractMonth = month, .stableContractMonth = month});
    }

    TestFolder folder;
    const World world{ASSETS, RULES};
    PlayerFile file{folder.path};
    Player player{file, world.master, file.FindPlayer(file.AddPhone("pass").token)};
};
