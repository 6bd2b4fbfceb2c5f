#include "care/ConditionComment.h"

#include <gtest/gtest.h>

TEST(ConditionComment, NobodyIsSentToARaceTooYoung)
{
    constexpr int kTopForm = 11, kYoung = 28, kGrown = 29;
    const struct { int difference, age; const char* says; } cases[] = {
        {0, kGrown, "02030107"}, {0, kYoung, "02030114"}, {-5, kYoung, "02030113"}};
    for (const auto& [difference, age, says] : cases) EXPECT_EQ(ConditionComment(kTopForm, difference, age), says);
}
