#pragma once

#include <string>

#include "framework/enums/RarityEnum.h"

// Style sheets for the pictures below lottery/.
namespace LotteryColors {
std::string Envelope(RarityEnum rarity);  // by the kind of rarity of the slug in it
// Each group has a box of its own colour, and its tickets have that colour, too.
std::string Box(int boxId);
std::string Ticket(int boxId);
}
