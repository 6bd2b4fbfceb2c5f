#pragma once

#include <vector>

#include "../Player.h"

// The farm's calendar.
namespace Months {
constexpr int kContract = GameConstants::Value::ContractYear * GameConstants::Value::MonthsInYear;

std::vector<int> Advance(Player& player);  // the slugs that have retired
void DrawWeather(Player& player);

// Nobody stays without races, nor without a win for ever: a young slug sits at the door.
void HelpLonelyFarm(Player& player);

// What a day's first log-in brings: rows of the two bonus tables, 0 for none.
struct Bonus { int daily = 0, total = 0; };
Bonus Greet(Player& player, Moment now);
}
