/*
 * Checks two text helpers without a stage. TypedLine cuts a line into pieces whose texts, put
 * together, give the finished markup, and FilledPages fills two messages from one row of
 * arguments.
 */
#include "ui/TypedLine.h"

#include <gtest/gtest.h>

#include "ui/FilledPages.h"

TEST(TypedLine, MarksAreToldApartByTheirLetters)
{
    const struct { std::string line, text; std::size_t pieces; double delay; } cases[] = {
        {"なめ", "なめ", 2, 0},
        {"あ<e>い</e><br>う<size=30>え", "あ<color=#d03f3d>い</color>\nう<color=#d03f3d>え</color>", 24, 0},
        {"<b>い</b>", "<b>い</b>", 8, 0},
        {"あ<delay=1.5>い", "あい", 13, 1.5},
        {"あ<delay=x>い", "あい", 11, 0},
    };
    // Every character gives a piece: a delay tag of 11 between two letters makes 13. The b tag is
    // unknown and stays in the text, and a delay that is not a number counts as 0.
    for (const auto& [line, text, count, delay] : cases) {
        const auto pieces = TypedLine(line);
        std::string typed;
        double waited = 0;
        for (const auto& piece : pieces) typed += piece.text, waited += piece.delay;
        EXPECT_EQ(typed, text);
        EXPECT_EQ(waited, delay) << line;
        EXPECT_EQ(pieces.size(), count) << line;  // the letters of a tag take typing time, too
    }
}

TEST(FilledPages, TheSecondPageTakesWhatTheFirstHasLeft)
{
    const FormatArgument texts[] = {"A", "B", "C"};
    // The second page starts after as many arguments as the first has placeholders, repeated ones
    // included, so using {0} twice leads on to C. Placeholders without an argument stay as
    // written.
    const struct { std::string message0, message1, first, second; } cases[] = {
        {"{0}と{0}", "{0}", "AとA", "C"},
        {"{0}と{1}", "{0}", "AとB", "C"},
        {"なめ", "{1}と{0}", "なめ", "BとA"},
        {"{0}{1}{2}", "{0}", "ABC", "{0}"},
        {"{7}", "{a}{}", "{7}", "{a}{}"},
    };
    for (const auto& [message0, message1, first, second] : cases) {
        const FilledPages pages(message0, message1, texts);
        EXPECT_EQ(pages.first, first);
        EXPECT_EQ(pages.second, second);
    }
}
