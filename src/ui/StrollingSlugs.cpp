/*
 * Draws a picture and three slugs on it that stretch and sway, unless a list of the same parent
 * reaches too far down. Both Paint methods ask HasRoom first. The movement keeps no state, as each
 * drawing computes it from the clock.
 */
#include "ui/StrollingSlugs.h"

#include <algorithm>
#include <cmath>
#include <numbers>

#include "engine/Time.h"
#include "engine/ui/Screen.h"
#include "engine/ui/ScrollView.h"

namespace {
const ComponentType<PictureBelow> kPicture;
const ComponentType<StrollingSlugs> kSlugs;

struct Stroller { const char* picture; Area place; double seconds; };  // for one movement
constexpr Stroller kStrollers[] = {
    {"worlds/stroll_foal", {58, 206, 92, 71}, 1.1},
    {"worlds/stroll_child", {160.6f, 183.7f, 142.8f, 97.4f}, 1.4},
    {"worlds/stroll_parent", {314.6f, 136.7f, 210.8f, 143.8f}, 1.8},
};

// Makes the slug longer and lower, and back again; its top follows a little later. Its foot stays in place.
void PaintStroller(Painter& painter, Vector2 corner, const Stroller& stroller)
{
    const double phase = 2 * std::numbers::pi * Time::RealSinceStart() / stroller.seconds;
    const float stretch = 0.02f * static_cast<float>(std::sin(phase));
    // Half the phase makes one sway last two stretches, 2.2 seconds for the foal; 0.8 is the delay
    // in radians.
    const float sway = 0.03f * static_cast<float>(std::sin(phase / 2 - 0.8));
    const Area& place = stroller.place;
    // At the full stretch of 0.02, the foal's 92 by 71 become about 93.8 by 69.6.
    const Vector2 size(place.width * (1 + stretch), place.height * (1 - stretch));
    // Centred sideways but measured from the lower edge, as y grows downwards here; this keeps the
    // foot still.
    const Area seen{corner.x + place.x + (place.width - size.x) / 2, corner.y + place.y + place.height - size.y, size.x, size.y};
    // The lambda may hold a reference, because kStrollers lasts as long as the program.
    const Figure figure{stroller.picture, {place.width, place.height}, [&stroller](Painter& own) {
                            own.Picture({0, 0, stroller.place.width, stroller.place.height}, Sprite(stroller.picture));
                        }};
    painter.Moving(seen, figure, sway);
}
}

bool PictureBelow::HasRoom(const Area& area) const
{
    // Without any list this is true, and the picture is drawn.
    return std::ranges::all_of(Host()->Parent()->GetBelow<ScrollView>(false), [&](const Handle<ScrollView>& list) {
        const float top = Screen::MiddleOf(*list->Host()).y - list->Host()->Size().y / 2;
        // Counts the whole content, not the visible window: with a sky of 40 and the picture at
        // 600, it may end at 640.
        return top + list->Content->Size().y <= area.y + sky;
    });
}

void PictureBelow::Paint(Painter& painter, const Area& area) const
{
    if (HasRoom(area)) Image::Paint(painter, area);
}

void StrollingSlugs::Paint(Painter& painter, const Area& area) const
{
    if (!HasRoom(area)) return;
    Image::Paint(painter, area);
    for (const Stroller& stroller : kStrollers) PaintStroller(painter, {area.x, area.y}, stroller);
}
