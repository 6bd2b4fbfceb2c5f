#pragma once

#include <string>
#include <vector>

#include "../Player.h"

// The lottery of sires.
namespace Drawing {
constexpr int kTutorial = 1, kDaily = 2;

// Draws the lottery's sires `times` over and gives them to the player; the text is the game's list of them.
std::string Draw(Player& player, const Lottery& lottery, int times = 1);
const Lottery& Find(const World& world, int lotteryId);
std::string Catalogue(const World& world);  // groups and their lotteries, as the game reads them
}
