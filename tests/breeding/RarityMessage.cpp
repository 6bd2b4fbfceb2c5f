/*
 * Checks which message announces a foal's talent: neighbouring rarities may share one, and the
 * value 13 gets the same as None.
 */
#include "breeding/RarityMessage.h"

#include <gtest/gtest.h>

TEST(RarityMessage, FollowsTheTalent)
{
    using enum RarityEnum;
    const struct { RarityEnum rarity; std::string messageId; } cases[] = {
        {None, "04110103"}, {CPlus, "04110103"}, {B, "04110104"}, {BPlus, "04110104"}, {A, "04110105"}, {SPlus, "04110106"},
        {SS, "04110107"}, {SSPlus, "04110108"}, {static_cast<RarityEnum>(13), "04110103"},
    };
    for (const auto& [rarity, messageId] : cases) EXPECT_EQ(RarityMessage(rarity), messageId) << static_cast<int>(rarity);
}
