/*
 * Holds the looks of the racecourses in one constant table and finds them by the id of the place.
 * Callers get a reference into that table, which stays valid for the whole run.
 */
#include "race/scene/CourseLook.h"

#include <algorithm>

namespace {
constexpr const char* kGreenTrees[] = {"tree", "tree", "tree_dark"};
constexpr const char* kRainyTrees[] = {"tree_dark"};
constexpr const char* kMaples[] = {"tree_red", "tree_gold", "tree", "tree_red"};

constexpr Color kRed = Color::Rgb(0xd0614a), kDarkRed = Color::Rgb(0xb44e3b), kTile = Color::Rgb(0x5a4a3a);
// Boards that overlap differ in their last number before the colour by at least 0.01, so that no
// two lie in the same plane. Negative distances reach inward over the inside rail.
constexpr Board kTorii[] = {
    {-3.2f, -2.1f, 0, 6, 0, kRed},
    {-3.2f, -2.9f, 0, 6, 0.01f, kDarkRed},
    {-3.35f, -1.95f, 0, 0.9f, 0.02f, kTile},
    {23.6f, 24.7f, 0, 6, 0, kRed},
    {23.6f, 23.9f, 0, 6, 0.01f, kDarkRed},
    {23.45f, 24.85f, 0, 0.9f, 0.02f, kTile},
    {-4.4f, 25.9f, 4.3f, 4.9f, 0.05f, kRed},
    {-4.4f, 25.9f, 4.3f, 4.45f, 0.06f, kDarkRed},
    {-5.6f, 27.1f, 5.8f, 6.6f, 0.1f, kRed},
    {-5.6f, 27.1f, 5.8f, 5.95f, 0.11f, kDarkRed},
    {-6, 27.5f, 6.6f, 7, 0.12f, kTile},
    {9.9f, 11.5f, 4, 6.1f, 0.25f, kTile, "古都"},
};

constexpr CourseLook kLooks[] = {
    {7, Color::Rgb(0x86bd58), Color::Rgb(0x93cb63), Color::Rgb(0xa3d671), Color::Rgb(0xd9c998), Color::Rgb(0xd8eee6),
     "sky", "hills", nullptr, 0, kGreenTrees, "spectator", 44, {}},
    {3, Color::Rgb(0xb9cf6a), Color::Rgb(0x93cd62), Color::Rgb(0xa6d970), Color::Rgb(0xd9c998), Color::Rgb(0xf8eed2),
     "sky_autumn", "hills_autumn", "pagoda", 108, kMaples, "spectator", 0, kTorii},
    {5, Color::Rgb(0x8fcf72), Color::Rgb(0x9ed480), Color::Rgb(0xaadb8c), Color::Rgb(0xd9c998), Color::Rgb(0xd8eee6),
     "sky", "hills", "wheel", 39, kRainyTrees, "spectator", 0, {}},
};
}

const CourseLook& CourseLook::Of(int placeId)
{
    const auto found = std::ranges::find(kLooks, placeId, &CourseLook::placeId);
    // The first row also serves all places without a row: place 4 looks like place 7. Reordering
    // the table changes that.
    return found == std::end(kLooks) ? kLooks[0] : *found;
}
