/*
 * Checks how body colours combine, how colour text is parsed and which colour a rank gets.
 */
#include "framework/enums/GameColor.h"

#include <gtest/gtest.h>

#include "engine/NameOf.h"

TEST(GameColor, BodyColoursMix)
{
    using enum ColorEnum;
    // Gold gives way to a basic colour but turns a mixed one white. Equal basic colours stay,
    // whereas orange with orange gives white.
    const struct { ColorEnum one, other, mix; } cases[] = {
        {yellow, red, orange}, {red, blue, purple},   {yellow, blue, green},  {red, red, red},
        {gold, blue, blue},    {gold, gold, gold},    {gold, orange, white},  {white, yellow, white},
        {orange, orange, white},
    };
    for (const auto& [one, other, mix] : cases) {
        EXPECT_EQ(GameColor::ColorEnumCombination(one, other), mix) << NameOf(one) << " and " << NameOf(other);
        // The order of the two colours must not matter.
        EXPECT_EQ(GameColor::ColorEnumCombination(other, one), mix) << NameOf(other) << " and " << NameOf(one);
    }
}

TEST(GameColor, IsReadFromHexadecimalText)
{
    // A prefix, letter case and a trailing line end are all tolerated. A fourth pair is the alpha,
    // 0x80 = 128 of 255; text that is not hexadecimal gives white.
    const struct { std::string text; Color color; } cases[] = {
        {"d03f3d", GameColor::Red},
        {"#D03F3D", GameColor::Red},
        {"0xd03f3d", GameColor::Red},
        {"d03f3d80", GameColor::Red.WithAlpha(128 / 255.0f)},
        {"d03f3d\r", GameColor::Red},
        {"d03f3d\r\n", GameColor::Red},
        {"red", GameColor::White},
    };
    for (const auto& [text, color] : cases) EXPECT_EQ(GameColor::ConvertHexToRGB(text), color) << text;
}

TEST(GameColor, WhatIsNoRankIsBlack)
{
    EXPECT_EQ(GameColor::RankColor(RarityEnum::SSPlus), GameColor::Yellow);
    // Numbers outside the ranks, on either side, must not be used to look up a colour.
    EXPECT_EQ(GameColor::RankColor(static_cast<RarityEnum>(13)), GameColor::Black);
    EXPECT_EQ(GameColor::RankColor(static_cast<RarityEnum>(-1)), GameColor::Black);
}
