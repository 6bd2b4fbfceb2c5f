#include "engine/draw/RichText.h"

#include <gtest/gtest.h>

#include "engine/draw/Painter.h"

namespace {
std::string Lines(const std::string& text, float width)
{
    std::string lines;
    for (const auto& line : BreakLines(ReadMarks(text), width, 1)) {
        if (!lines.empty()) lines += "|";
        for (const Letter& letter : line) lines += std::to_string(letter.code) + " ";
    }
    return lines;
}
}

TEST(RichText, LinesBreakAsJapaneseDoes)
{
    const struct { std::string text; float width; std::string lines; } cases[] = {
        {"なめくじ", 0, "なめくじ"},
        {"なめくじ", 3, "なめく|じ"},
        {"なめく。じ", 3, "なめ|く。じ"},             // no 「。」 at the beginning of a line
        {"なめ「くじ」", 3, "なめ|「く|じ」"},        // nor an opening bracket at the end
        {"走る1200メートル", 3, "走る|1200|メート|ル"},  // numbers stay whole
        {"この子の名前を", 6, "この子の|名前を"},      // a particle stays with its word
        {"花が咲く庭が", 3, "花が咲|く庭が"},          // if that needs no further line
        {"箱へ送りました", 6, "箱へ|送りました"},      // so does the end of a verb
        {"花の受け取り", 5, "花の|受け取り"},
        {"なめ くじ", 2, "なめ|くじ"},                // a space at a line break disappears
        {"いち\nに", 9, "いち|に"},
        {"「ドロン」\nを購入", 9, "「ドロン」を|購入"},   // a particle after a written line break joins the line before it
        {"「ドロン」\nを購入", 5, "「ドロン」|を購入"},   // no room for it
        {"オーナー\nへのフレンド申請", 9, "オーナーへの|フレンド申請"},
        {"オーナー\n\n\tとのフレンド", 9, "オーナーとの|フレンド"},  // even after an empty line
        {"ドロン\nのこり", 9, "ドロン|のこり"},       // not a particle
        {"ABCDEFGH", 2, "ABCD|EFGH"},                 // a word breaks only if it is wider than the line
        {"な<color=#ff0000>めく</color>じ", 3, "なめく|じ"},
        {"<size=0.5>なめくじ</size>なめ", 3, "なめくじな|め"},  // small letters need less room
    };
    for (const auto& [text, width, lines] : cases) {
        std::string expected;
        std::string_view rest = lines;
        while (true) {
            const auto end = rest.find('|');
            expected += (expected.empty() ? "" : "|") + Lines(std::string(rest.substr(0, end)), 0);
            if (end == rest.npos) break;
            rest.remove_prefix(end + 1);
        }
        EXPECT_EQ(Lines(text, width), expected) << text;
    }
}

TEST(RichText, WhatIsTypedStaysWhereItIs)
{
    const auto lines = BreakLines(ReadMarks("なめＡ\nを見た", true), 9, 1, true);
    ASSERT_EQ(lines.size(), 2u);
    EXPECT_EQ(lines[0].back().code, U'Ａ');
    EXPECT_EQ(lines[1].front().code, U'を');
}

TEST(RichText, MarksSayHowLettersLook)
{
    const auto letters = ReadMarks("<size=40>A</size><color=#d03f3d>B<color=#000000>C</color>D</color>"
                                   "<space=-12>E<voffset=3>F<oops>");
    ASSERT_EQ(letters.size(), 12u);  // an unknown tag is shown as text
    EXPECT_EQ(letters[0].size, 40);
    EXPECT_EQ(letters[1].size, 0);
    EXPECT_EQ(letters[2].color, Color::Rgb(0));
    EXPECT_EQ(letters[3].color, Color::Rgb(0xd03f3d));
    EXPECT_FLOAT_EQ(letters[4].shift, -0.12f);
    EXPECT_FLOAT_EQ(letters[5].rise, 0.03f);
    EXPECT_EQ(letters[6].code, U'<');
}

TEST(RichText, TheMeasuredSizeDoesNotDependOnTheFont)
{
    const TextLook look{.size = 20, .lineHeight = 30};
    EXPECT_EQ(MeasureText("ドロンiii", look), Vector2(90, 30));
    EXPECT_EQ(MeasureText("ド<space=-14>ロ<size=40>ン</size>", look), Vector2(60, 30));
    EXPECT_EQ(MeasureText("ドロンドロン", look, 60), Vector2(60, 60));
    EXPECT_EQ(MeasureText("10万Ｇ", look), Vector2(50, 30));
    EXPECT_EQ(MeasureText("10万Ｇ", {.size = 20, .lineHeight = 30, .isAsTyped = true}), Vector2(60, 30));
}
