/*
 * Checks the text helpers: cutting at separators, recognising scripts, counting characters,
 * converting kana, rewriting names and numbers, and refusing emoji.
 */
#include "framework/text/ExString.h"

#include <gtest/gtest.h>

TEST(ExString, CutsAtASeparator)
{
    // The plain variants cut at the first separator. beforeLast is only the piece between the last
    // two, so "invited_123_2" gives "123". Without a separator all four are empty.
    const struct { std::string text, after, afterLast, before, beforeLast; } cases[] = {
        {"invited_123_2", "123_2", "2", "invited", "123"},
        {"a_b", "b", "b", "a", "a"},
        {"_12", "12", "12", "", ""},
        {"12_", "", "", "12", "12"},
        {"17", "", "", "", ""},
        {"", "", "", "", ""},
    };
    for (const auto& [text, after, afterLast, before, beforeLast] : cases) {
        EXPECT_EQ(ExString::SubStringAfter(text, "_"), after) << text;
        EXPECT_EQ(ExString::SubStringAfterLast(text, "_"), afterLast) << text;
        EXPECT_EQ(ExString::SubstringBefore(text, "_"), before) << text;
        EXPECT_EQ(ExString::SubstringBeforeLast(text, "_"), beforeLast) << text;
    }
}

TEST(ExString, KnowsTheKindsOfLetters)
{
    // Empty text passes every script check. The long mark ー fits both scripts, the dot ・ only the
    // wider katakana check, and half-width kana count as one-byte.
    const struct { std::string text; bool isHiragana, isKatakana, isZenkakuKatakana, hasOneByte; } cases[] = {
        {"", true, true, true, false},
        {"ナメクジー", false, true, true, false},
        {"ﾅﾒ", false, true, false, true},
        {"なめー", true, false, false, false},
        {"ナ・メ", false, true, false, false},
        {"ナメA", false, false, false, true},
        {"😀", false, false, false, false},
    };
    for (const auto& [text, isHiragana, isKatakana, isZenkakuKatakana, hasOneByte] : cases) {
        EXPECT_EQ(ExString::IsHiragana(text), isHiragana) << text;
        EXPECT_EQ(ExString::IsKatakana(text), isKatakana) << text;
        EXPECT_EQ(ExString::IsZenkakuKatakana(text), isZenkakuKatakana) << text;
        EXPECT_EQ(ExString::ContainsOneByteChar(text), hasOneByte) << text;
    }
}

TEST(ExString, CountsCharactersNotBytes)
{
    EXPECT_TRUE(ExString::IsRangeByLength("ナメクジ", 4, 4));
    // Length is counted in UTF-16 units, of which this emoji takes two.
    EXPECT_TRUE(ExString::IsRangeByLength("😀", 2, 2));
    // Empty text is refused even though the minimum is 0, and so is text that trimming leaves
    // empty.
    EXPECT_FALSE(ExString::IsRangeByLength("", 0, 5));
    // Trimming also removes the ideographic space and the line end, which leaves two characters.
    EXPECT_TRUE(ExString::IsRangeByLengthWithTrim("　ナメ \n", 1, 2));
    EXPECT_FALSE(ExString::IsRangeByLengthWithTrim("　\u2003\u202f", 0, 3));
    // One star for each character, not for each byte.
    EXPECT_EQ(ExString::ReplaceAll("パスa", "*"), "***");
}

TEST(ExString, TurnsHiraganaIntoKatakana)
{
    // ゟ becomes two letters and the lone voicing mark a dot; Latin letters, kanji and punctuation
    // stay as they are.
    EXPECT_EQ(ExString::ToKatakanaFromHiragana("なめくじー、ゔゟ゛A漢"), "ナメクジー、ヴヨリ・A漢");
}

TEST(ExString, RewritesNamesAndNumbers)
{
    // Empty pieces between underscores vanish.
    EXPECT_EQ(ExString::SnakeToUpperCamel("__slug_race__card_"), "SlugRaceCard");
    // Only the very first letter is lowered, so the K stays large.
    EXPECT_EQ(ExString::SnakeToLowerCamel("OK_button"), "oKButton");
    // A run of capitals stays together except for its last, which begins the next word.
    EXPECT_EQ(ExString::SplitCamelCase("slugRaceABCWord"), "Slug Race ABC Word");
    // Takes the last two digits and then drops a leading zero: "05" becomes "5".
    EXPECT_EQ(ExString::Rigth("2005", 2), "5");
    EXPECT_EQ(ExString::Rigth("2019", 2), "19");
    EXPECT_EQ(ExString::Rigth("007", 2), "7");
    EXPECT_EQ(ExString::WithComma(1234567), "1,234,567");
    // The sign does not count as a digit, or a comma would follow it here.
    EXPECT_EQ(ExString::WithComma(-123), "-123");
    EXPECT_EQ(ExString::WithComma(-1234), "-1,234");
}

TEST(ExString, EmojiCannotBeTyped)
{
    EXPECT_EQ(ExString::DeleteEmoji("", 0, u'あ'), u'あ');
    // An emoji arrives as two surrogate halves, one call each, and both must be refused with 0.
    for (const char16_t half : std::u16string(u"😀")) EXPECT_EQ(ExString::DeleteEmoji("", 0, half), 0);
}
