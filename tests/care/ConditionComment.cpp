/*
 * Checks that the message about hunger overrides the one about form.
 */
#include "care/ConditionComment.h"

#include <gtest/gtest.h>

TEST(ConditionComment, HungerComesBeforeForm)
{
    constexpr int kTopForm = 11, kWorstForm = 1;
    // At 5 below, hunger wins even over top form; at 4 below, form decides again.
    const struct { int form, difference; const char* says; } cases[] = {
        {kTopForm, -5, "02030113"}, {kTopForm, -4, "02030107"}, {kWorstForm, 0, "02030101"}};
    for (const auto& [form, difference, says] : cases) EXPECT_EQ(ConditionComment(form, difference), says);
}
