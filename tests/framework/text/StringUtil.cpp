/*
 * Checks rich text tags, random identifiers and the validation of mail addresses.
 */
#include "framework/text/StringUtil.h"

#include <gtest/gtest.h>

#include "framework/enums/GameColor.h"

TEST(StringUtil, WritesTags)
{
    EXPECT_EQ(StringUtil::Color("赤", GameColor::TextEmphasis), "<color=#d03f3d>赤</color>");
    EXPECT_EQ(StringUtil::Size("大", 40), "<size=40>大</size>");
}

TEST(StringUtil, DrawsRandomTexts)
{
    const auto text = StringUtil::GetRandomString(36);
    // The full 36 characters have the layout of a version 4 UUID, with a dash at index 8 and the 4
    // at index 14. More than that cannot be drawn, so 37 throws.
    EXPECT_EQ(text.size(), 36u);
    EXPECT_EQ(text[8], '-');
    EXPECT_EQ(text[14], '4');
    EXPECT_NE(text, StringUtil::GetRandomString(36));
    EXPECT_THROW(StringUtil::GetRandomString(37), std::out_of_range);
}

TEST(StringUtil, ChecksAddresses)
{
    // The last part of a domain may have 24 characters; one more is refused below.
    const std::string longestEnd(24, 'x');
    for (const std::string address :
         {"a@b.co", "a.b+tag@ex.jp", "A_b@Ex-1.JP", "\"a b\"@ex.jp", "a@[10.0.0.1]", "a@例え.jp"})
        EXPECT_TRUE(StringUtil::IsValidEmail(address)) << address;
    EXPECT_TRUE(StringUtil::IsValidEmail("a@ex." + longestEnd));

    // Dots may not stand at an edge or in pairs, a bare numeric host needs brackets, and even a
    // quoted name may not hold a line end.
    for (const std::string address : {"", "a@b.c", "a..b@ex.jp", ".a@ex.jp", "a.@ex.jp", "a-@ex.jp", "a@localhost",
                                      "a@1.2.3.4", "a@b@c.jp", "a@-ex.jp", "a@ex.jp\n", "\"a\n\"@ex.jp", "a@ex..jp", "a b@ex.jp"})
        EXPECT_FALSE(StringUtil::IsValidEmail(address)) << address;
    EXPECT_FALSE(StringUtil::IsValidEmail("a@ex." + longestEnd + "x"));
    // A very long name must still get an answer.
    EXPECT_FALSE(StringUtil::IsValidEmail(std::string(100'000, 'a') + "@ex.jp"));
}
