#include "engine/ui/Text.h"

#include <algorithm>

namespace {
const ComponentType<Text> kType;

// Where something of this length lies in the room for it; 0 for the left or the top, 2 for the other end.
float Aligned(float room, float length, int where) { return (room - length) * static_cast<float>(where) / 2; }
}

Text::Text()
{
    vertical = VerticalAlign::Middle;
    smallest = 18;
    isTouchTarget = false;
}

float Text::PreferredWidth() const { return MeasureText(text, Look()).x; }

float Text::PreferredHeight() const { return MeasureText(text, Look(), breaksLines ? Host()->Size().x : 0).y; }

TextLook Text::Look() const
{
    return {.size = font.size,
            .isBold = font.isBold,
            .color = color,
            .outline = outline,
            .outlineWidth = outlineWidth,
            .lineHeight = lineHeight,
            .horizontal = align,
            .vertical = vertical,
            .breaksLines = breaksLines,
            .smallest = smallest,
            .rim = rim,
            .rimWidth = rimWidth,
            .rimDepth = rimDepth,
            .bow = bow};
}

void Text::Paint(Painter& painter, const Area& area) const
{
    if (text.empty()) return;
    if (isMarked) {
        const float width = std::min(PreferredWidth(), area.width), height = std::min(PreferredHeight(), area.height);
        painter.Fill({area.x + Aligned(area.width, width, static_cast<int>(align)),
                      area.y + Aligned(area.height, height, static_cast<int>(vertical)), width, height}, mark);
    }
    painter.Text(area, text, Look());
}
