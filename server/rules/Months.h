#pragma once

#include <vector>

#include "../data/Player.h"

// The farm's calendar.
namespace server::Months {
constexpr int kContract = GameConstants::Value::ContractYear * GameConstants::Value::MonthsInYear;

std::vector<int> Advance(Player& player);  // the slugs that have retired
void DrawWeather(Player& player);

// Sends the player a young slug if none can race any more, or if none has won for two years.
void HelpLonelyFarm(Player& player);

// Gives the bonuses for the day's first login. Returns the ids of their rows in the two bonus tables, 0 for none.
struct Bonus { int daily = 0, total = 0; };
Bonus Greet(Player& player, Moment now);
}
