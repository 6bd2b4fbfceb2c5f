/*
 * Tests the upper bounds from low to high, so their order matters: BPlus fails the first and
 * passes the second.
 */
#include "breeding/RarityMessage.h"

std::string RarityMessage(RarityEnum rarity)
{
    if (rarity <= RarityEnum::CPlus) return "04110103";
    if (rarity <= RarityEnum::BPlus) return "04110104";
    if (rarity <= RarityEnum::APlus) return "04110105";
    if (rarity <= RarityEnum::SPlus) return "04110106";
    if (rarity == RarityEnum::SS) return "04110107";
    // A value above SS that is not SSPlus falls back to the lowest message.
    return rarity == RarityEnum::SSPlus ? "04110108" : "04110103";
}
