#include "engine/ui/Text.h"

namespace {
const ComponentType<Text> kType;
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
    if (!text.empty()) painter.Text(area, text, Look());
}
