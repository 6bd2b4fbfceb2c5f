/*
 * Checks how text and loosely typed values become numbers, and that the caller's fallback comes
 * back for whatever does not fit.
 */
#include "framework/ExNumber.h"

#include <gtest/gtest.h>

#include "framework/ExObject.h"

TEST(ExNumber, ReadsWhatIsANumber)
{
    // The fallback is -1. Whole numbers refuse fractions, separators, exponents and overflow,
    // which real numbers accept; surrounding spaces are fine for both, units and hexadecimal for
    // neither.
    const struct { std::string text; int whole; float real; } cases[] = {
        {" -7 ", -7, -7},       {"+12", 12, 12},          {"12.5", -1, 12.5f}, {"1,234.5", -1, 1234.5f},
        {"1e3", -1, 1000},      {"99999999999", -1, 99999999999.0f},
        {"", -1, -1},           {"+-5", -1, -1},          {"0x10", -1, -1},    {"5 kg", -1, -1},
        {"nan", -1, -1},        {"なめ", -1, -1},
    };
    for (const auto& [text, whole, real] : cases) {
        EXPECT_EQ(ExNumber::ToInt(text, -1), whole) << text;
        EXPECT_EQ(ExNumber::ToFloat(text, -1), real) << text;
    }
    EXPECT_EQ(ExNumber::ToLong("99999999999", 0), 99999999999);
    // 256 does not fit into a byte and yields the fallback instead of wrapping to 0.
    EXPECT_EQ(ExNumber::ToByte("256", 3), 3);
}

TEST(ExNumber, ReadsLooseValues)
{
    // 2.0 is accepted as whole because nothing is lost, 1.5 is not, and a bool never counts as a
    // number.
    const struct { Value value; int whole; float real; } cases[] = {
        {42, 42, 42}, {"42", 42, 42}, {1.5, -1, 1.5f}, {2.0, 2, 2}, {300000.0, 300000, 300000},
        {true, -1, -1}, {{}, -1, -1}, {ValueList{1}, -1, -1},
    };
    for (const auto& [value, whole, real] : cases) {
        EXPECT_EQ(ExObject::ToInt(value, -1), whole);
        EXPECT_EQ(ExObject::ToFloat(value, -1), real);
    }
}

TEST(ExNumber, LoopRangeWrapsAround)
{
    // Both bounds belong to the range: one step past 3 leads to 1, one step before 1 leads to 3.
    EXPECT_EQ(ExNumber::LoopRange(4, 1, 3), 1);
    EXPECT_EQ(ExNumber::LoopRange(0, 1, 3), 3);
    EXPECT_EQ(ExNumber::LoopRange(3, 1, 3), 3);
}
