/*
 * Holds the looks of the racecourses as constant tables, and Of picks one by place id. Each look
 * refers to a list of tree pictures and may refer to a list of boards. These lists are static like
 * the looks, so the spans and the returned reference stay valid for the whole run of the program.
 */
#include "race/course/CourseLook.h"

#include <algorithm>

namespace {
// A name may be repeated to give it a larger share: an even choice from this list yields two plain
// trees for each dark one.
constexpr const char* kGreenTrees[] = {"tree", "tree", "tree_dark"};
constexpr const char* kRainyTrees[] = {"tree_dark"};
constexpr const char* kMaples[] = {"tree_red", "tree_gold", "tree", "tree_red"};

constexpr Color kRed = Color::Rgb(0xd0614a), kDarkRed = Color::Rgb(0xb44e3b), kTile = Color::Rgb(0x5a4a3a);
// Boards that overlap differ in `along`, so no two of them lie in the same plane. The dark strips
// are 0.01 m from the board they shade, and the sign has the largest value, 0.25.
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

// These lists also fill the `trees` of a look, though some of their pictures show lamps or
// haystacks.
constexpr const char *kLamps[] = {"lamp", "tree_dark", "lamp"}, *kPines[] = {"pine", "pine", "tree_dark"},
                     *kBareTrees[] = {"bare_tree"}, *kHaystacks[] = {"haystack", "haystack", "tree_gold"},
                     *kPalms[] = {"palm"};

constexpr Color kPath = Color::Rgb(0xd9c998);

// The first entry is also the look for unknown ids, so moving it changes that fallback. The values
// follow the order of the fields in CourseLook. Each id may appear once, as a search stops at the
// first match.
constexpr CourseLook kLooks[] = {
    {7, Color::Rgb(0x86bd58), Color::Rgb(0x93cb63), Color::Rgb(0xa3d671), kPath, Color::Rgb(0xd8eee6),
     "sky", "hills", "lake_creature", 112, kGreenTrees, "", 44, {}, "arch_boat"},
    {1, Color::Rgb(0x438a6b), Color::Rgb(0x4d9a78), Color::Rgb(0x5aa884), Color::Rgb(0x8f8aa8), Color::Rgb(0xe79b8e),
     "sky_city", "towers", "tower", 60, kLamps, "phone", 0, {}, "arch_city"},
    {2, Color::Rgb(0x98ca5e), Color::Rgb(0xa6d86c), Color::Rgb(0xb3e07c), kPath, Color::Rgb(0xfff3d0),
     "sky_morning", "houses", "water_tower", 110, kGreenTrees, "", 0, {}, "arch_laundry"},
    {3, Color::Rgb(0xb9cf6a), Color::Rgb(0x93cd62), Color::Rgb(0xa6d970), kPath, Color::Rgb(0xf8eed2),
     "sky_autumn", "hills_autumn", "pagoda", 108, kMaples, "fan", 0, kTorii, "arch_guards"},
    {4, Color::Rgb(0x93ac7c), Color::Rgb(0xa3bb8c), Color::Rgb(0xaec697), Color::Rgb(0xc9b98f), Color::Rgb(0xf6ecd0),
     "sky_works", "works", "chimneys", 110, kRainyTrees, "helmet", 0, {}, "arch_pipe"},
    {5, Color::Rgb(0x8fcf72), Color::Rgb(0x9ed480), Color::Rgb(0xaadb8c), kPath, Color::Rgb(0xffd9c4),
     "sky_dusk", "tents", "wheel", 70, kRainyTrees, "balloon", 0, {}, "arch_coaster"},
    {6, Color::Rgb(0x457f70), Color::Rgb(0x4f8f78), Color::Rgb(0x5b9c84), Color::Rgb(0x7f9a8c), Color::Rgb(0x8fc0a4),
     "sky_night", "walls", "ruin", 110, kBareTrees, "ghost", 0, {}, "arch_stones"},
    {8, Color::Rgb(0x9aba80), Color::Rgb(0xa9c78e), Color::Rgb(0xb6d29b), Color::Rgb(0xc4b79a), Color::Rgb(0xd6ecf6),
     "sky_peaks", "peaks", "summit", 60, kPines, "climber", 0, {}, "arch_bridge"},
    {9, Color::Rgb(0xcfae54), Color::Rgb(0xdcbf62), Color::Rgb(0xe6cc74), Color::Rgb(0xc49a5e), Color::Rgb(0xffeeb8),
     "sky_sunset", "hills_sunset", "thatched_house", -110, kHaystacks, "straw", 0, {}, "arch_rice"},
    {10, Color::Rgb(0xecd698), Color::Rgb(0xf0dca4), Color::Rgb(0xf7e8ba), Color::Rgb(0xdcc490), Color::Rgb(0xdff6f4),
     "sky_coast", "sea", "lighthouse", 110, kPalms, "parasol", 0, {}, "arch_ring"},
};
}

const CourseLook& CourseLook::Of(int placeId)
{
    const auto found = std::ranges::find(kLooks, placeId, &CourseLook::placeId);
    // An id without an entry, such as 42, gets the look of place 7.
    return found == std::end(kLooks) ? kLooks[0] : *found;
}
