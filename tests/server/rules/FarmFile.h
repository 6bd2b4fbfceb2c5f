#pragma once

#include "../TestFolder.h"
#include "data/Player.h"
#include "data/World.h"
#include "rules/Runners.h"

namespace server {
// A player's farm in any month, without a server.
struct FarmFile {
    explicit FarmFile(int month)
    {
        player.owners.Add({.id = Player::kOnly, .state = GameState::Normal, .month = month,
                           .grasslandContractMonth = month, .stableContractMonth = month});
    }

    TestFolder folder;
    World world{ASSETS, RULES};
    PlayerFile file{folder.path};
    Player player{file, world, file.FindPlayer(file.AddPhone("pass").token)};
};

// All runners of the race that the player has entered.
inline std::vector<Entrant> Entrants(Player& player)
{
    const std::string text = player.heldRace.Get(Player::kOnly, Why::NoRaceCard).text;
    return RowText::ReadList<Entrant>(text.substr(text.find('['), text.rfind(']') - text.find('[') + 1));
}
}
