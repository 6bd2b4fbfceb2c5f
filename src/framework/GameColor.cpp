/*
 * Chooses the colours of a rank, reads colours written in hex and mixes the body colours of slugs.
 * Face and outline of a rank come from the same table row, found by LettersOf, so the two stay
 * matched.
 */
#include "framework/GameColor.h"

#include "engine/ui/Text.h"

namespace {
struct Letters { RarityEnum upTo; Color face, outline; };
// Rows must rise by upTo, because LettersOf takes the first one that reaches the rank. A row
// covers the ranks above the row before it, up to and including its own upTo.
constexpr Letters kLetters[] = {
    {RarityEnum::DPlus, Color::Rgb(0x875ebf), Color::Rgb(0x3a2951)},
    {RarityEnum::CPlus, GameColor::Blue, Color::Rgb(0x1f3353)},
    {RarityEnum::BPlus, GameColor::Green, Color::Rgb(0x3e4f20)},
    {RarityEnum::APlus, GameColor::Red, Color::Rgb(0x4f1a19)},
    {RarityEnum::SSPlus, GameColor::Yellow, Color::Rgb(0x575023)},
};

const Letters& LettersOf(RarityEnum rarity)
{
    static constexpr Letters kNoRank{{}, GameColor::Black, GameColor::Black};
    // A value below None would otherwise match the first row. Ranks above SSPlus run through the
    // table and end in black as well.
    if (rarity < RarityEnum::None) return kNoRank;
    for (const Letters& letters : kLetters)
        if (rarity <= letters.upTo) return letters;
    return kNoRank;
}
}

Color GameColor::RankColor(RarityEnum rarity) { return LettersOf(rarity).face; }
Color GameColor::RankOutlineColor(RarityEnum rarity) { return LettersOf(rarity).outline; }

void GameColor::SetRankColor(Handle<::Text> text, RarityEnum rarity)
{
    text->color = RankColor(rarity);
    text->outline = RankOutlineColor(rarity);
    text->outlineWidth = 0.1f;
}

Color GameColor::ConvertHexToRGB(std::string_view hex)
{
    // Cuts off a lowercase "0x" alone; a "#" is left to Color::Parse.
    if (hex.starts_with("0x")) hex.remove_prefix(2);
    return Color::Parse(hex).value_or(White);
}

ColorEnum GameColor::ColorEnumCombination(ColorEnum color1, ColorEnum color2)
{
    using enum ColorEnum;
    for (const ColorEnum color : {color1, color2})
        if (color != yellow && color != red && color != blue && color != gold) return white;

    // Gold gives way to the other colour: gold and red make red, and two golds stay gold.
    if (color1 == gold) return color2;
    if (color2 == gold || color1 == color2) return color1;
    // Two different colours out of yellow, red and blue are left. Without blue they are yellow and
    // red, so orange; without red, yellow and blue make green; red and blue make purple.
    if (color1 != blue && color2 != blue) return orange;
    return color1 != red && color2 != red ? green : purple;
}
