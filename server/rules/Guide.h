#pragma once

#include "../Player.h"

// Leads a new player through his first steps. The owner's state says at which one he stands.
namespace Guide {
constexpr int kFirstBroodmare = 60;

void TakeLeave(Player& player);  // with presents for the opening

// Earlier versions let newcomers slip away: to another month, or without the slug that the next step is about. Who went
// ahead by one step is met there. Who is too far gets his farm, and by letter what the guide still had for him.
void FindNewcomer(Player& player);
}
