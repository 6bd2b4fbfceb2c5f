/*
 * Names the game's colours as compile-time constants and declares the functions that choose,
 * apply, parse and mix them. The constants come in layers: a broad palette first, then the game's
 * own basic tones, then names for a purpose, such as text, race grades and ranks, many of which
 * copy a basic tone. A change to a basic tone therefore reaches every name built on it, while a
 * change to a purpose name stays local. A copied constant must be defined above the one that
 * copies it.
 */
#pragma once

#include <string_view>

#include "engine/Color.h"
#include "engine/Handle.h"
#include "framework/enums/ColorEnum.h"
#include "framework/enums/RarityEnum.h"

// Declared outside the namespace so that it means the global label class. Inside GameColor the
// name Text is a colour, which is why SetRankColor has to write ::Text.
class Text;

// The colours of the game, by name.
namespace GameColor {
// The digits are red, green and blue, two each: Maroon, 0x800000, has red 128 and nothing else.
// Many entries equal the CSS colour of that name, but don't count on it: Crimson is 0xbc060c here
// and 0xdc143c in CSS, and names such as Darkslatered or Midnightblack aren't in CSS at all. Aqua
// and Cyan are the same value, as are Fuchsia and Magenta. Being inline, the constants can sit in
// a header that many sources include.
inline constexpr Color
    White = Color::Rgb(0xffffff), Whitesmoke = Color::Rgb(0xf5f5f5), Gainsboro = Color::Rgb(0xdcdcdc),
    Lightgrey = Color::Rgb(0xd3d3d3), Silver = Color::Rgb(0xc0c0c0), Darkgray = Color::Rgb(0xa9a9a9),
    Gray = Color::Rgb(0x808080), Dimgray = Color::Rgb(0x696969), Black = Color::Rgb(0x000000),
    Orangered = Color::Rgb(0xff4500), Tomato = Color::Rgb(0xff6347), Coral = Color::Rgb(0xff7f50),
    Salmon = Color::Rgb(0xfa8072), Lightsalmon = Color::Rgb(0xffa07a), Darksalmon = Color::Rgb(0xe9967a),
    Peru = Color::Rgb(0xcd853f), Saddlebrown = Color::Rgb(0x8b4513), Sienna = Color::Rgb(0xa0522d),
    Chocolate = Color::Rgb(0xd2691e), Sandybrown = Color::Rgb(0xf4a460), Darkred = Color::Rgb(0x8b0000),
    Maroon = Color::Rgb(0x800000), Firebrick = Color::Rgb(0xb22222), Crimson = Color::Rgb(0xbc060c),
    Indianred = Color::Rgb(0xcd5c5c), Lightcoral = Color::Rgb(0xf08080), Rosybrown = Color::Rgb(0xbc8f8f),
    Palevioletred = Color::Rgb(0xdb7093), Deeppink = Color::Rgb(0xff1493), Hotpink = Color::Rgb(0xff69b4),
    Lightpink = Color::Rgb(0xffb6c1), Pink = Color::Rgb(0xffc0cb), Mistyrose = Color::Rgb(0xffe4e1),
    Linen = Color::Rgb(0xfaf0e6), Seashell = Color::Rgb(0xfff5ee), Lavenderblush = Color::Rgb(0xfff0f5),
    Snow = Color::Rgb(0xfffafa), Gold = Color::Rgb(0xffd700), Orange = Color::Rgb(0xffa500),
    Darkorange = Color::Rgb(0xff8c00), Goldenrod = Color::Rgb(0xdaa520), Darkgoldenrod = Color::Rgb(0xb8860b),
    Darkkhaki = Color::Rgb(0xbdb76b), Burlywood = Color::Rgb(0xdeb887), Tan = Color::Rgb(0xd2b48c),
    Khaki = Color::Rgb(0xf0e68c), Peachpuff = Color::Rgb(0xffdab9), Navajowhite = Color::Rgb(0xffdead),
    Palegoldenrod = Color::Rgb(0xeee8aa), Moccasin = Color::Rgb(0xffe4b5), Wheat = Color::Rgb(0xf5deb3),
    Bisque = Color::Rgb(0xffe4c4), Blanchedalmond = Color::Rgb(0xffebcd), Papayawhip = Color::Rgb(0xffefd5),
    Cornsilk = Color::Rgb(0xfff8dc), Lightyellow = Color::Rgb(0xffffe0), Lightgoldenrodyellow = Color::Rgb(0xfafad2),
    Lemonchiffon = Color::Rgb(0xfffacd), Antiquewhite = Color::Rgb(0xfaebd7), Beige = Color::Rgb(0xf5f5dc),
    Oldlace = Color::Rgb(0xfdf5e6), Ivory = Color::Rgb(0xfffff0), Floralwhite = Color::Rgb(0xfffaf0),
    Greenyellow = Color::Rgb(0xadff2f), Yellowgreen = Color::Rgb(0x9acd32), Olive = Color::Rgb(0x808000),
    Darkolivegreen = Color::Rgb(0x556b2f), Olivedrab = Color::Rgb(0x6b8e23), Chartreuse = Color::Rgb(0x7fff00),
    Lawngreen = Color::Rgb(0x7cfc00), Lime = Color::Rgb(0x00ff00), Limegreen = Color::Rgb(0x32cd32),
    Forestgreen = Color::Rgb(0x228b22), Darkgreen = Color::Rgb(0x006400), Seagreen = Color::Rgb(0x2e8b57),
    Mediumseagreen = Color::Rgb(0x3cb371), Darkseagreen = Color::Rgb(0x8fbc8f), Lightgreen = Color::Rgb(0x90ee90),
    Palegreen = Color::Rgb(0x98fb98), Springgreen = Color::Rgb(0x00ff7f), Mediumspringgreen = Color::Rgb(0x00fa9a),
    Honeydew = Color::Rgb(0xf0fff0), Mintcream = Color::Rgb(0xf5fffa), Azure = Color::Rgb(0xf0ffff),
    Lightcyan = Color::Rgb(0xe0ffff), Aliceblue = Color::Rgb(0xf0f8ff), Darkslategray = Color::Rgb(0x2f4f4f),
    Darkslatenavy = Color::Rgb(0x2f2f4f), Darkslatered = Color::Rgb(0x932f2f), Steelblue = Color::Rgb(0x4682b4),
    Mediumaquamarine = Color::Rgb(0x66cdaa), Aquamarine = Color::Rgb(0x7fffd4), Mediumturquoise = Color::Rgb(0x48d1cc),
    Turquoise = Color::Rgb(0x40e0d0), Lightseagreen = Color::Rgb(0x20b2aa), Darkcyan = Color::Rgb(0x008b8b),
    Teal = Color::Rgb(0x008080), Cadetblue = Color::Rgb(0x5f9ea0), Darkturquoise = Color::Rgb(0x00ced1),
    Aqua = Color::Rgb(0x00ffff), Cyan = Color::Rgb(0x00ffff), Lightblue = Color::Rgb(0xadd8e6),
    Powderblue = Color::Rgb(0xb0e0e6), Paleturquoise = Color::Rgb(0xafeeee), Skyblue = Color::Rgb(0x87ceeb),
    Lightskyblue = Color::Rgb(0x87cefa), Deepskyblue = Color::Rgb(0x00bfff), Dodgerblue = Color::Rgb(0x1e90ff),
    Ghostwhite = Color::Rgb(0xf8f8ff), Lavender = Color::Rgb(0xe6e6fa), Lightsteelblue = Color::Rgb(0xb0c4de),
    Slategray = Color::Rgb(0x708090), Lightslategray = Color::Rgb(0x778899), Indigo = Color::Rgb(0x4b0082),
    Darkslateblue = Color::Rgb(0x483d8b), Midnightblue = Color::Rgb(0x191970), Navy = Color::Rgb(0x000080),
    Darkblue = Color::Rgb(0x00008b), Slateblue = Color::Rgb(0x6a5acd), Mediumslateblue = Color::Rgb(0x7b68ee),
    Cornflowerblue = Color::Rgb(0x6495ed), Royalblue = Color::Rgb(0x4169e1), Mediumblue = Color::Rgb(0x0000cd),
    Thistle = Color::Rgb(0xd8bfd8), Plum = Color::Rgb(0xdda0dd), Orchid = Color::Rgb(0xda70d6),
    Violet = Color::Rgb(0xee82ee), Fuchsia = Color::Rgb(0xff00ff), Magenta = Color::Rgb(0xff00ff),
    Mediumpurple = Color::Rgb(0x9370db), Mediumorchid = Color::Rgb(0xba55d3), Darkorchid = Color::Rgb(0x9932cc),
    Blueviolet = Color::Rgb(0x8a2be2), Darkviolet = Color::Rgb(0x9400d3), Purple = Color::Rgb(0x800080),
    Darkmagenta = Color::Rgb(0x8b008b), Mediumvioletred = Color::Rgb(0xc71585), Midnightblack = Color::Rgb(0x323232),
    Midnightgray = Color::Rgb(0x4b4b4b);

// The basic tones start here. They are softer than the CSS colours of the same names, and the
// purpose names below build on them. Brown is red 100, green 69, blue 20; it colours normal text
// and, in RaceGradeEnum.cpp, a race without a grade.
inline constexpr Color Brown = Color::Rgb(0x644514);
inline constexpr Color Cream = Color::Rgb(0xfbea8b);
// Shared by emphasised text, G1 races and the A ranks, so a new value shows in all three. CSS red
// would be 0xff0000.
inline constexpr Color Red = Color::Rgb(0xd03f3d);
// Shared by G3 races and the B ranks.
inline constexpr Color Green = Color::Rgb(0x88ae45);
// This, not Gold from the palette, is the face colour of the S and SS ranks.
inline constexpr Color Yellow = Color::Rgb(0xecda5e);
// Shared by G2 races and the C ranks.
inline constexpr Color Blue = Color::Rgb(0x4677c7);

// Hides the class Text within this namespace; write ::Text for the label.
inline constexpr Color Text = Brown;
inline constexpr Color TextEmphasis = Red;

// The saddlecloth colours are values of their own, so a change to Red or Blue above doesn't touch
// them. They are muted: white is 229 in each channel instead of 255, and black is 81, 81, 89
// instead of 0.
inline constexpr Color SaddleclothWHITE = Color::Rgb(0xe5e5e5);
inline constexpr Color SaddleclothBLACK = Color::Rgb(0x515159);
inline constexpr Color SaddleclothRED = Color::Rgb(0xb05857);
inline constexpr Color SaddleclothBLUE = Color::Rgb(0x5a6696);
inline constexpr Color SaddleclothYELLOW = Color::Rgb(0xd6c05a);
inline constexpr Color SaddleclothGREEN = Color::Rgb(0x6e8058);
inline constexpr Color SaddleclothORANGE = Color::Rgb(0xca9458);
inline constexpr Color SaddleclothPINK = Color::Rgb(0xd296c9);

// The grade colours are read by the table in RaceGradeEnum.cpp, which ties them to the grades.
inline constexpr Color RaceG1Color = Red;
inline constexpr Color RaceG2Color = Blue;
inline constexpr Color RaceG3Color = Green;

// Purple is the only face colour with its own value; the other four copy a basic tone. The
// outlines are dark shades of their faces and are written out, so they don't follow when a basic
// tone changes. Purple, for example, goes from 135, 94, 191 to 58, 41, 81.
inline constexpr Color
    RankColorPurple = Color::Rgb(0x875ebf), RankColorBlue = Blue, RankColorGreen = Green, RankColorRed = Red,
    RankColorGold = Yellow, RankOutlineColorPurple = Color::Rgb(0x3a2951), RankOutlineColorBlue = Color::Rgb(0x1f3353),
    RankOutlineColorGreen = Color::Rgb(0x3e4f20), RankOutlineColorRed = Color::Rgb(0x4f1a19),
    RankOutlineColorGold = Color::Rgb(0x575023);

// The colours of a rank's letters, and of their outline.
Color RankColor(RarityEnum rarity);
// Uses the same bands as RankColor, so a face and an outline fetched for one rank belong together.
Color RankOutlineColor(RarityEnum rarity);
void SetRankColor(Handle<::Text> text, RarityEnum rarity);  // both, on a label

// Reads a colour of the master data: "d03f3d", "0xd03f3d", "#d03f3dff". Ignores anything else after the six digits.
// Returns white if there are no six digits.
Color ConvertHexToRGB(std::string_view hex);

// The body colour of a slug with these two. Only yellow, red, blue and gold mix; all else is white.
ColorEnum ColorEnumCombination(ColorEnum color1, ColorEnum color2);
// Takes plain ids, unlike the function above, which takes the enum.
Color ColorCombination(int colorId1, int colorId2);  // the same as a Color; in store/master/MasterRacerColorModel.cpp
}
