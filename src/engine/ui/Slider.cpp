/*
 * Paints a gauge in two layers: the whole trail, then the filled part over it.
 */
#include "engine/ui/Slider.h"

#include <algorithm>
#include <cmath>

namespace {
const ComponentType<Slider> kType;
}

Slider::Slider()
{
    high = 1;
    isTouchTarget = false;
}

void Slider::Paint(Painter& painter, const Area& area) const
{
    painter.Box(area, {.face = ground, .radius = area.height / 2});
    // An empty or reversed range counts as not filled, which avoids dividing by 0.
    const float part = high > low ? std::clamp((value - low) / (high - low), 0.0f, 1.0f) : 0;
    if (part == 0) return;
    // In a 200 × 20 area, a part of 0.05 becomes 20 wide instead of 10.
    const float width = std::max(area.width * part, area.height);  // its ends stay round
    painter.Box({area.x, area.y, width, area.height},
                {.shape = BoxShape::Trail, .face = color, .shine = shine, .shineWidth = std::round(0.3f * area.height)});
}
