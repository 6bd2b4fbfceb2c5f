/*
 * Arranges the active children of an object in lines. OnLayout lets PartsOf size them, groups them
 * into lines, resizes the object if it fits its parts, and only then places them, as their
 * positions depend on the final size.
 */
#include "engine/ui/Layout.h"

#include <algorithm>

#include "engine/ui/Text.h"

namespace {
const ComponentType<Layout> kType;
const ComponentType<LayoutElement> kElementType;

// `left` and `top` lead from the parent's top left corner to the part's.
void PutAt(Object& part, Vector2 parentSize, float left, float top)
{
    // The position leads from the anchor to the pivot, with y going up. In a 200 × 100 parent, a
    // 50 × 20 part at left 10 and top 5 has its lower left corner at (10, 75); with a central
    // pivot and a top left anchor it gets (35, -15).
    const Placement& placement = part.placement();
    const Vector2 corner(left, parentSize.y - top - placement.size.y);
    part.SetAnchoredPosition(corner + placement.pivot * placement.size - placement.anchor * parentSize);
}

std::vector<Object*> PartsOf(const Object& object)
{
    std::vector<Object*> parts;
    for (std::size_t i = 0; i < object.ChildCount(); ++i) {
        Object* const part = object.Child(i).get();
        const auto wish = part->Get<LayoutElement>();
        if (!part->IsActive() || (wish && wish->isFree)) continue;
        Vector2 size = part->Size();
        if (const auto text = part->Get<Text>(); text && text->fits) {
            if (!text->breaksLines) size.x = text->PreferredWidth();
            size.y = text->PreferredHeight();
        }
        if (wish) size.y = std::max(size.y, wish->minHeight);
        part->Resize(size);
        parts.push_back(part);
    }
    return parts;
}

// Parts that stand side by side.
struct Line {
    std::vector<Object*> parts;
    float width = 0, height = 0;
};
}

Layout::Layout() { layout = LayoutKind::Column; }

void Layout::OnLayout()
{
    if (layout == LayoutKind::None) return;
    Object& object = *Host();
    const float inner = object.Size().x - padding.left - padding.right;
    std::vector<Line> lines;
    for (Object* const part : PartsOf(object)) {
        const Vector2 size = part->Size();
        // With 100 inside, a gap of 10 and parts 30 wide, a grid without `columns` takes two per
        // line: 70 fits, 110 does not. The 0.01 absorbs rounding errors.
        const bool isNext = !lines.empty() && layout != LayoutKind::Column &&
                            (layout == LayoutKind::Row ||
                             (columns > 0 ? std::ssize(lines.back().parts) < columns
                                          : lines.back().width + gap + size.x <= inner + 0.01f));
        if (!isNext) lines.emplace_back();
        Line& line = lines.back();
        line.width += size.x + (isNext ? gap : 0);
        line.height = std::max(line.height, size.y);
        line.parts.push_back(part);
    }

    if (fits) {
        Vector2 size = object.Size();
        // Without lines there are no gaps, rather than -1.
        float height = gap * static_cast<float>(std::max<std::ptrdiff_t>(std::ssize(lines) - 1, 0));
        for (const Line& line : lines) height += line.height;
        // In a column or grid the width stays, so the line breaks chosen above still hold.
        if (layout == LayoutKind::Row) size.x = (lines.empty() ? 0 : lines[0].width) + padding.left + padding.right;
        else size.y = height + padding.top + padding.bottom;
        object.Resize(size);
    }

    const Vector2 size = object.Size();
    const float free = size.x - padding.left - padding.right;
    float top = padding.top;
    for (const Line& line : lines) {
        // A Row is centred vertically.
        const float height = layout == LayoutKind::Row ? size.y - padding.top - padding.bottom : line.height;
        // Half the number of `align` is the share of the spare width that goes to the left: 1
        // centres the line, 2 moves it to the right edge.
        float left = padding.left + (free - line.width) * static_cast<float>(align) / 2;
        for (Object* const part : line.parts) {
            PutAt(*part, size, left, top + (height - part->Size().y) / 2);
            left += part->Size().x + gap;
        }
        top += line.height + gap;
    }
}
