#pragma once

#include <string>

#include "framework/RarityEnum.h"

// Style sheets for the pictures below lottery/.
namespace LotteryColors {
std::string Envelope(RarityEnum rarity);  // the better what is in it, the brighter
std::string Box(int boxId);               // the lots of a group come out of a box of their own
}
