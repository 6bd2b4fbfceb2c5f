/*
 * Measures and paints a text. Look() gathers the fields into one TextLook for both tasks, so the
 * words are measured in the style in which they are drawn.
 */
#include "engine/ui/Text.h"

#include <algorithm>

#include "engine/draw/TextDrawing.h"

namespace {
const ComponentType<Text> kType;
}

Text::Text()
{
    vertical = VerticalAlign::Middle;
    smallest = 18;
    isTouchTarget = false;
}

float Text::PreferredWidth() const { return TextDrawing({}, text, Look()).Width(); }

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
            .isAsTyped = isAsTyped,
            .rim = rim,
            .rimWidth = rimWidth,
            .rimDepth = rimDepth,
            .bow = bow};
}

void Text::Paint(Painter& painter, const Area& area) const
{
    if (text.empty()) return;
    if (isMarked) {
        const Area words = TextDrawing({area.width, area.height}, text, Look()).Bounds();
        // Limited to the area, so that the mark stays inside it and the spare height is never
        // negative.
        const float height = std::min(PreferredHeight(), area.height);
        // Uses the number behind the alignment: 0 leaves no spare height above the words, 1 half
        // of it, 2 all. With an area 100 high, words 40 high and the value 1, the mark begins 30
        // below the top.
        const float above = (area.height - height) * static_cast<float>(vertical) / 2;
        painter.Fill({area.x + words.x, area.y + above, words.width, height}, mark);
    }
    painter.Text(area, text, Look());
}
