#pragma once

#include <string_view>

#include "engine/Color.h"
#include "engine/Handle.h"
#include "framework/ColorEnum.h"
#include "framework/RarityEnum.h"

class Text;

// The colours of the game, by name.
namespace GameColor {
inline constexpr Color White = Color::Rgb(0xffffff);
inline constexpr Color Black = Color::Rgb(0x000000);
inline constexpr Color Brown = Color::Rgb(0x644514);
inline constexpr Color Red = Color::Rgb(0xd03f3d);
inline constexpr Color Green = Color::Rgb(0x88ae45);
inline constexpr Color Yellow = Color::Rgb(0xecda5e);
inline constexpr Color Blue = Color::Rgb(0x4677c7);

inline constexpr Color Text = Brown;
inline constexpr Color TextEmphasis = Red;

inline constexpr Color SaddleclothWHITE = Color::Rgb(0xe5e5e5);
inline constexpr Color SaddleclothBLACK = Color::Rgb(0x515159);
inline constexpr Color SaddleclothRED = Color::Rgb(0xb05857);
inline constexpr Color SaddleclothBLUE = Color::Rgb(0x5a6696);
inline constexpr Color SaddleclothYELLOW = Color::Rgb(0xd6c05a);
inline constexpr Color SaddleclothGREEN = Color::Rgb(0x6e8058);
inline constexpr Color SaddleclothORANGE = Color::Rgb(0xca9458);
inline constexpr Color SaddleclothPINK = Color::Rgb(0xd296c9);

inline constexpr Color RaceG1Color = Red;
inline constexpr Color RaceG2Color = Blue;
inline constexpr Color RaceG3Color = Green;

// The letters of a rank, and their outline.
Color RankColor(RarityEnum rarity);
Color RankOutlineColor(RarityEnum rarity);
void SetRankColor(Handle<::Text> text, RarityEnum rarity);  // both, on a label

// As the master data write them: "d03f3d", "0xd03f3d", "#d03f3dff". Anything else is white.
Color ConvertHexToRGB(std::string_view hex);

// The body colour of a slug with these two. Only yellow, red, blue and gold mix; all else is white.
ColorEnum ColorEnumCombination(ColorEnum color1, ColorEnum color2);
Color ColorCombination(int colorId1, int colorId2);  // the same, as it is painted
}
