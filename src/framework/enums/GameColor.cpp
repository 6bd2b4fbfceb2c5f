/*
 * Picks the colours of a rank's letters, puts them on a label, and reads colours from text.
 * RankColor, RankOutlineColor and SetRankColor all rest on LettersOf, so face and outline come
 * from the same band. Mixing is left to the shared rules.
 */
#include "framework/enums/GameColor.h"

#include "engine/ui/Text.h"
#include "shared/ColorMix.h"

namespace {
struct Letters { RarityEnum upTo; Color face, outline; };
// Each row covers the ranks above the previous row's limit up to its own, so the rows must stay in
// rising order.
constexpr Letters kLetters[] = {
    {RarityEnum::DPlus, GameColor::RankColorPurple, GameColor::RankOutlineColorPurple},
    {RarityEnum::CPlus, GameColor::RankColorBlue, GameColor::RankOutlineColorBlue},
    {RarityEnum::BPlus, GameColor::RankColorGreen, GameColor::RankOutlineColorGreen},
    {RarityEnum::APlus, GameColor::RankColorRed, GameColor::RankOutlineColorRed},
    {RarityEnum::SSPlus, GameColor::RankColorGold, GameColor::RankOutlineColorGold},
};

// Takes the first row whose limit isn't below the rank. B is past DPlus and CPlus and stops at
// BPlus, so it is green. A value beyond SSPlus gets black on black.
const Letters& LettersOf(RarityEnum rarity)
{
    static constexpr Letters kNoRank{{}, GameColor::Black, GameColor::Black};
    // Without this, a number below None would match the first row and turn purple.
    if (rarity < RarityEnum::None) return kNoRank;
    for (const Letters& letters : kLetters)
        if (rarity <= letters.upTo) return letters;
    return kNoRank;
}
}

Color GameColor::RankColor(RarityEnum rarity) { return LettersOf(rarity).face; }
Color GameColor::RankOutlineColor(RarityEnum rarity) { return LettersOf(rarity).outline; }

// The handle is used unchecked, so it must point at a label.
void GameColor::SetRankColor(Handle<::Text> text, RarityEnum rarity)
{
    text->color = RankColor(rarity);
    text->outline = RankOutlineColor(rarity);
    text->outlineWidth = 0.1f;
}

Color GameColor::ConvertHexToRGB(std::string_view hex)
{
    // Strips the marks in this order, so "#0x" goes as a whole. The comparison is case-sensitive.
    for (const std::string_view mark : {"#", "0x"})
        if (hex.starts_with(mark)) hex.remove_prefix(mark.size());
    // Only exactly eight digits count as a colour with alpha. If they can't be parsed, the first
    // six get another try.
    const auto withAlpha = hex.size() == 8 ? Color::Parse(hex) : std::nullopt;
    return withAlpha ? *withAlpha : Color::Parse(hex.substr(0, 6)).value_or(White);
}

ColorEnum GameColor::ColorEnumCombination(ColorEnum color1, ColorEnum color2) { return Rules::MixColors(color1, color2); }
