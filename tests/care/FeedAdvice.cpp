/*
 * Checks the bounds at which the message about a slug's weight changes.
 */
#include "care/FeedAdvice.h"

#include <gtest/gtest.h>

TEST(FeedAdvice, FollowsTheWeight)
{
    // 350 and 550 themselves count as extreme and win over the difference, even one of 90. Between
    // them, the message changes from -2 to -3 and from -7 to -8.
    const struct { int weight, difference; std::string messageId; } cases[] = {
        {350, 0, "02040105"}, {351, 0, "02040101"}, {549, 90, "02040101"}, {550, 90, "02040105"},
        {450, -2, "02040102"}, {450, -3, "02040103"}, {450, -7, "02040103"}, {450, -8, "02040104"},
    };
    for (const auto& [weight, difference, messageId] : cases)
        EXPECT_EQ(FeedAdvice(weight, difference), messageId) << weight << " kg, " << difference << " off";
}
