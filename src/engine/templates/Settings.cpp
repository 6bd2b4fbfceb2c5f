/*
 * Turns the settings of an object into its placement. Follow solves each axis on its own, measured
 * from the left or top edge, and PutOnCanvas converts the result to anchors and positions whose y
 * goes up.
 */
#include "engine/templates/Settings.h"

#include "engine/ui/Layout.h"
#include "engine/ui/Screen.h"
#include "engine/ui/Text.h"

namespace {
// A part of one axis, measured from the parent's left or top edge.
struct Span { float place, size, anchor; };

// If all three are given, `near` and `size` win over `far`. In a whole of 100, near 10 and far 20
// give place 10 and length 70; far 20 and size 30 give place 50; size 30 alone gives place 35.
Span Follow(std::optional<float> near, std::optional<float> far, std::optional<float> size, float whole)
{
    const float length = size.value_or(whole - near.value_or(0) - far.value_or(0));
    if (near) return {*near, length, 0};
    if (far) return {whole - *far - length, length, 1};
    return {(whole - length) / 2, length, 0.5f};
}
}

void ObjectSettings::PutOnCanvas(Object& part, const Object* parent) const
{
    const Vector2 whole = parent && parent->placement().isOnCanvas ? parent->Size() : Screen::kSize;
    const auto wish = part.Get<LayoutElement>();
    // A free part ignores its parent's layout, and so its padding too.
    const auto layout = parent && !(wish && wish->isFree) ? parent->Get<Layout>() : nullptr;
    const float sides = layout ? layout->padding.left + layout->padding.right : 0;

    Placement& placement = part.placement();
    placement.isOnCanvas = true;
    const Span across = Follow(x, right, width, whole.x - sides);
    placement.size.x = across.size;
    // In a layout, a text without a height is as high as its words.
    const auto words = layout ? part.Get<Text>() : nullptr;
    const Span down = Follow(y, bottom, words && !height ? words->PreferredHeight() : height, whole.y);
    placement.size.y = down.size;
    placement.anchor = anchor.value_or(Vector2(across.anchor, 1 - down.anchor));
    placement.pivot = pivot.value_or(Vector2(0.5f, 0.5f));
    const Vector2 corner(across.place, whole.y - down.place - down.size);
    // In a parent of 200 by 100, x 10, y 20, width 50 and height 30 give the corner (10, 50), the
    // anchor (0, 1) and the position (35, -35).
    placement.anchoredPosition = corner + placement.pivot * placement.size - placement.anchor * whole;
    PutInSpace(part);
}

void ObjectSettings::PutInSpace(Object& object) const
{
    if (position) object.SetPosition(*position);
    if (rotation) object.SetEulerAngles(*rotation);
    if (scale) object.SetScale(*scale);
}
