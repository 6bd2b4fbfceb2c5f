#pragma once

#include <string>

#include "../data/Player.h"

// The lottery of sires.
namespace server::Lotteries {
constexpr int kTutorial = 1, kDaily = 2;

// Gives the player the sires of `times` draws, and returns them as JSON for the game.
std::string Draw(Player& player, const Lottery& lottery, int times = 1);
const Lottery& Find(const World& world, int lotteryId);
std::string Catalogue(const World& world);  // groups and their lotteries, as JSON for the game
}
