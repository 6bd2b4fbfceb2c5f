#pragma once

#include "../Player.h"

// What a farm has achieved.
namespace Milestones {
// Sends the letter for the highest new milestone of a kind. Other kinds wait for the next months: news comes one by one,
// also to a farm that is older than these letters. Only those of a year or a season come on their day, or never.
void Celebrate(Player& player);
}
