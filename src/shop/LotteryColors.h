#pragma once

#include <string>

#include "framework/RarityEnum.h"

// Style sheets for the pictures below lottery/.
namespace LotteryColors {
std::string Envelope(RarityEnum rarity);  // the better what is in it, the brighter
// The lots of a group come out of a box of their own, in its color.
std::string Box(int boxId);
std::string Ticket(int boxId);
}
