/*
 * Checks that placeholders are filled by index and padded to a minimum width.
 */
#include "framework/text/Format.h"

#include <gtest/gtest.h>

TEST(Format, FillsInWhatItIsGiven)
{
    EXPECT_EQ(Format("{1}の{0:00}", {7, "なめ"}), "なめの07");
    EXPECT_EQ(Format("{0:00}:{0}", {123}), "123:123");
    EXPECT_EQ(Format("{0:00}", {-5}), "-05");
    // Inserted text is not searched again, and placeholders without an argument stay as written.
    EXPECT_EQ(Format("{0} {1} {x} {", {"{1}"}), "{1} {1} {x} {");
}
