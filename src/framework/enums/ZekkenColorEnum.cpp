/*
 * Gives a racer's number the colours of its saddlecloth: as a Color, as a style for a drawing, and
 * for the text on the cloth. The table covers 0, which is None, to 12. From 5 on, two neighbouring
 * numbers share a colour, so the colour alone does not tell racers apart.
 */
#include "framework/enums/ZekkenColorEnum.h"

#include "engine/TableOf.h"
#include "engine/ui/Text.h"
#include "framework/enums/GameColor.h"

namespace {
struct Saddlecloth { ZekkenColorEnum key; Color color; };
constexpr auto kSaddlecloths = TableOf<Saddlecloth>({
    {ZekkenColorEnum::None, GameColor::Black},
    {ZekkenColorEnum::Number01, GameColor::SaddleclothWHITE},
    {ZekkenColorEnum::Number02, GameColor::SaddleclothBLACK},
    {ZekkenColorEnum::Number03, GameColor::SaddleclothRED},
    {ZekkenColorEnum::Number04, GameColor::SaddleclothBLUE},
    {ZekkenColorEnum::Number05, GameColor::SaddleclothYELLOW},
    {ZekkenColorEnum::Number06, GameColor::SaddleclothYELLOW},
    {ZekkenColorEnum::Number07, GameColor::SaddleclothGREEN},
    {ZekkenColorEnum::Number08, GameColor::SaddleclothGREEN},
    {ZekkenColorEnum::Number09, GameColor::SaddleclothORANGE},
    {ZekkenColorEnum::Number10, GameColor::SaddleclothORANGE},
    {ZekkenColorEnum::Number11, GameColor::SaddleclothPINK},
    {ZekkenColorEnum::Number12, GameColor::SaddleclothPINK},
});
}

Color ExZekkenColorEnum::ColorValue(ZekkenColorEnum number) { return kSaddlecloths[number].color; }

// White with a dark outline; on a white cloth, dark without a visible outline.
void ExZekkenColorEnum::SetWordsColor(Handle<Text> words, int number)
{
    constexpr Color kDark = Color::Rgb(0x3f2a0b);
    const bool isOnWhite = number == 1;
    words->color = isOnWhite ? kDark : GameColor::White;
    // Number 1 has the white cloth, and an outline in the cloth's own colour blends into it.
    words->outline = isOnWhite ? GameColor::SaddleclothWHITE : kDark;
}

std::string ExZekkenColorEnum::StyleSheet(int number)
{
    // The cast relies on the enum counting up from None as 0: 7 becomes Number07, which is green.
    return ".gate{fill:" + ColorValue(static_cast<ZekkenColorEnum>(number)).Html() + "}";
}
