/*
 * Builds short style sheets that recolour the lottery pictures. Envelope and Ticket share the same
 * rules and differ only in where the paper's colour comes from, the rarity or the box. Folds,
 * creases and shades are mixed from that colour and brown, so one entry in a table settles a whole
 * picture.
 */
#include "shop/LotteryColors.h"

#include <algorithm>

#include "engine/TableOf.h"
#include "framework/enums/GameColor.h"

namespace {
struct Paper { RarityTypeEnum key; Color color; };
constexpr auto kPapers = TableOf<Paper>({
    {RarityTypeEnum::None, Color::Rgb(0xf3dfae)},
    {RarityTypeEnum::Normal, Color::Rgb(0xf3dfae)},
    {RarityTypeEnum::Rare, Color::Rgb(0xa9cf7e)},
    {RarityTypeEnum::SRare, Color::Rgb(0x74a0e0)},
    {RarityTypeEnum::SSRare, Color::Rgb(0xdd5a52)},
});

struct Box { int id; Color color; };
constexpr Box kBoxes[] = {
    {1, Color::Rgb(0x88ae45)}, {2, Color::Rgb(0xd9524b)}, {4, Color::Rgb(0x5f86cf)},
    {5, Color::Rgb(0xc3cdd6)}, {6, Color::Rgb(0xe9bf45)},
};

// `boxId` must be one of the ids in kBoxes, which has no 3; there is no colour to fall back on.
Color ColorOfBox(int boxId) { return std::ranges::find(kBoxes, boxId, &Box::id)->color; }
std::string Shade(Color color, float part) { return color.Mixed(GameColor::Brown, part).Html(); }

std::string EnvelopeOf(Color paper)
{
    return ".envelope{fill:" + paper.Html() + "}.fold{fill:" + Shade(paper, 0.2f) + "}.crease{stroke:" +
           Shade(paper, 0.35f) + "}";
}
}

std::string LotteryColors::Envelope(RarityEnum rarity)
{
    return EnvelopeOf(kPapers[ExRarityEnum::GetRarityType(rarity)].color);
}

std::string LotteryColors::Ticket(int boxId) { return EnvelopeOf(ColorOfBox(boxId)); }

std::string LotteryColors::Box(int boxId)
{
    const Color color = ColorOfBox(boxId);
    return ".box{fill:" + color.Html() + "}.shade{fill:" + Shade(color, 0.25f) + "}";
}
