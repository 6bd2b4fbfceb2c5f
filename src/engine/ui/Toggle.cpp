/*
 * Flips a switch at a tap and paints its state by the trail's colour and the knob's place.
 */
#include "engine/ui/Toggle.h"

namespace {
const ComponentType<Toggle> kType;
}

void Toggle::OnTap(const PointerEvent&)
{
    if (interactable) isOn = !isOn;
}

void Toggle::Paint(Painter& painter, const Area& area) const
{
    const float height = area.height / 2;
    painter.Box({area.x, area.y + height / 2, area.width, height}, {.shape = BoxShape::Trail, .face = isOn ? color : ground});
    // The knob is a square as high as the area: in one of 100 by 40 it moves 60 to the right.
    const float place = isOn ? area.x + area.width - area.height : area.x;
    painter.Picture({place, area.y, area.height, area.height}, knob, Color());
}
