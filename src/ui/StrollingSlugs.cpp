#include "ui/StrollingSlugs.h"

#include <algorithm>

#include "engine/ui/Screen.h"
#include "engine/ui/ScrollView.h"

namespace {
const ComponentType<StrollingSlugs> kType;
constexpr float kHills = 100;  // at the top of the picture; a list may lie over them
}

void StrollingSlugs::Paint(Painter& painter, const Area& area) const
{
    const auto leavesRoom = [&](const Handle<ScrollView>& list) {
        const float top = Screen::MiddleOf(*list->Host()).y - list->Host()->Size().y / 2;
        return top + list->Content->Size().y <= area.y + kHills;
    };
    if (std::ranges::all_of(Host()->Parent()->GetBelow<ScrollView>(false), leavesRoom)) Image::Paint(painter, area);
}
