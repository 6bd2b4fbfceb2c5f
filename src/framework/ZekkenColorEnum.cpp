/*
 * Gives a racer's number the colour of its saddlecloth, as a value or as a style rule for
 * pictures. Both come from one table, so a changed row reaches both.
 */
#include "framework/ZekkenColorEnum.h"

#include "engine/TableOf.h"
#include "framework/GameColor.h"

namespace {
struct Saddlecloth { ZekkenColorEnum key; Color color; };
// Numbers 1 to 4 have a colour each; from 5 on, two neighbours share one, as 11 and 12 share pink.
// None takes the general black, not that of the saddlecloths.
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

// The number is cast to the enum and picks a row, so it must lie between 0 and 12. With 3,
// whatever has the class "gate" is filled with the red of Number03.
std::string ExZekkenColorEnum::StyleSheet(int number)
{
    return ".gate{fill:" + ColorValue(static_cast<ZekkenColorEnum>(number)).Html() + "}";
}
