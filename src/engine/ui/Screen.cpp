/*
 * Works out where the parts of the canvases lie, to paint them, to find the one under a point and
 * to find the middle of one. AreaOf gives areas without scale and rotation, from the canvas
 * downwards. PaintPart leaves scale and rotation to the painter, HitPart applies them backwards to
 * the point, and MiddleOf forwards to the centre. These three have to agree, or touches would miss
 * what is seen.
 */
#include "engine/ui/Screen.h"

#include <algorithm>
#include <cmath>
#include <map>
#include <glm/trigonometric.hpp>

#include "engine/App.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Graphic.h"
#include "engine/ui/Layout.h"

namespace {
constexpr Area kWindow{0, 0, Screen::kSize.x, Screen::kSize.y};

// The part's area in its parent's coordinates, without the scale and rotation of either.
Area AreaOf(const Object& part, const Area& parent, const Placement* above)
{
    const Placement& placement = part.placement();
    // A part that is not on the canvas is placed from its parent's pivot. Anchors and pivots count
    // y from the bottom but areas from the top, hence 1 - y. In the 640 × 1136 window, a 100 × 40
    // part with anchor and pivot (0.5, 1) and position (0, -20) gets the area (270, 20, 100, 40).
    const Vector2 anchor = placement.isOnCanvas || !above ? placement.anchor : above->pivot;
    const Vector2 away = placement.isOnCanvas ? placement.anchoredPosition : Vector2(placement.position);
    const float x = parent.x + anchor.x * parent.width + away.x;
    const float y = parent.y + (1 - anchor.y) * parent.height - away.y;
    return {x - placement.pivot.x * placement.size.x, y - (1 - placement.pivot.y) * placement.size.y, placement.size.x,
            placement.size.y};
}

Vector2 PivotOf(const Object& part, const Area& area)
{
    const Vector2 pivot = part.placement().pivot;
    return {area.x + pivot.x * area.width, area.y + (1 - pivot.y) * area.height};
}

// Clockwise, as y goes down here.
Vector2 Turn(Vector2 way, float degrees)
{
    if (degrees == 0) return way;
    const float angle = glm::radians(degrees);
    // (1, 0) turned by 90 degrees becomes (0, 1): from right to down.
    return {way.x * std::cos(angle) - way.y * std::sin(angle), way.x * std::sin(angle) + way.y * std::cos(angle)};
}

// An object's own scale and rotation; clockwise.
struct Shape {
    explicit Shape(const Object& object) : scale(object.Scale()), degrees(-object.EulerAngles().z) {}
    bool IsPlain() const { return scale == Vector2(1, 1) && degrees == 0; }
    Vector2 scale;
    float degrees;
};

// The root canvases that are shown, lowest first.
std::vector<Handle<Canvas>> Canvases()
{
    std::multimap<int, Handle<Canvas>> canvases;  // equals stay in the order of the scene
    const auto collect = [&](const auto& self, Object& object) -> void {
        if (!object.IsActive()) return;
        if (const auto canvas = object.Get<Canvas>()) {
            if (canvas->IsShown()) canvases.emplace(canvas->order, canvas);
            // A canvas inside another gets no entry of its own, as PaintPart and HitPart reach it
            // through its parents; listed here, it would be painted twice.
            return;
        }
        for (std::size_t i = 0; i < object.ChildCount(); ++i) self(self, *object.Child(i));
    };
    for (const auto& root : App::Current().stage().Roots()) collect(collect, *root);
    std::vector<Handle<Canvas>> inOrder;
    for (const auto& [order, canvas] : canvases) inOrder.push_back(canvas);
    return inOrder;
}

bool IsSwitchedOff(const Object& object)
{
    if (!object.IsActive()) return true;
    const auto canvas = object.Get<Canvas>();
    return canvas && !canvas->IsEnabled();
}

bool IsClipping(const Object& object)
{
    const auto clip = object.Get<Clip>();
    return clip && clip->IsEnabled() && clip->clips;
}

// Skips invisible rows of long lists. The margin is for ribbons and badges that stand out of a row.
bool IsOutOfSight(const Area& row, const Area& window)
{
    constexpr float kNear = 100;
    return row.y > window.y + window.height + kNear || row.y + row.height < window.y - kNear ||
           row.x > window.x + window.width + kNear || row.x + row.width < window.x - kNear;
}

// `window` is the area that clips the object. Null if there is none, or if it is scaled or rotated differently.
void PaintPart(const Object& object, const Area& parent, const Placement* above, Painter& painter,
               const Area* window = nullptr)
{
    if (IsSwitchedOff(object)) return;
    Area area = AreaOf(object, parent, above);
    // Only the call for a parent's children passes a window, so Parent() is not null here.
    if (window && object.Parent()->Get<Layout>() && IsOutOfSight(area, *window)) return;
    int begun = 0;
    if (const auto group = object.Get<CanvasGroup>(); group && group->alpha < 1) {
        if (group->alpha <= 0) return;
        painter.BeginAlpha(group->alpha);
        ++begun;
    }
    if (const Shape shape(object); !shape.IsPlain()) {
        if (shape.scale.x == 0 || shape.scale.y == 0) {
            // Each Begin needs its End, on this way out too.
            for (; begun > 0; --begun) painter.End();
            return;
        }
        painter.BeginMove({0, 0}, shape.scale, -shape.degrees, PivotOf(object, area));
        ++begun;
        // From here on, areas are in coordinates that the painter scales and turns, so they cannot
        // be compared with the clip outside.
        window = nullptr;
    }
    const auto graphics = object.GetAll<Graphic>();
    for (const auto& graphic : graphics)
        if (graphic->IsEnabled()) graphic->Paint(painter, area);
    // A copy, because a button moves `area` below, while `window` has to point to the unmoved clip
    // until the children are painted.
    const Area clip = area;
    if (IsClipping(object)) {
        // Begun after the object's own graphics, so it clips only the children.
        painter.BeginClip(clip);
        ++begun;
        window = &clip;
    }
    // The button's own graphics are already painted, so only what lies on it sinks.
    if (const auto button = object.Get<Button>()) area.y += button->Sunk();
    for (std::size_t i = 0; i < object.ChildCount(); ++i)
        PaintPart(*object.Child(i), area, &object.placement(), painter, window);
    for (; begun > 0; --begun) painter.End();
}

Object* HitPart(Object& object, const Area& parent, const Placement* above, Vector2 place)
{
    if (IsSwitchedOff(object)) return nullptr;
    if (const auto raycaster = object.Get<Raycaster>(); raycaster && !raycaster->IsEnabled()) return nullptr;
    const Area area = AreaOf(object, parent, above);
    if (const Shape shape(object); !shape.IsPlain()) {
        if (shape.scale.x == 0 || shape.scale.y == 0) return nullptr;
        const Vector2 pivot = PivotOf(object, area);
        // Undoes what painting does: turns back first, then divides by the scale, which cannot be
        // 0 any more. At scale 2 around (100, 100), the point (140, 100) is tested as (120, 100).
        place = pivot + Turn(place - pivot, -shape.degrees) / shape.scale;
    }
    const bool isInside = place.x >= area.x && place.x < area.x + area.width && place.y >= area.y && place.y < area.y + area.height;
    // Without a clip the children are still tried, as they may stand out of the object.
    if (!isInside && IsClipping(object)) return nullptr;
    // The last child is painted on top, so it is asked first; the object itself lies below its
    // children and comes after them.
    for (std::size_t i = object.ChildCount(); i-- > 0;)
        if (Object* const hit = HitPart(*object.Child(i), area, &object.placement(), place)) return hit;
    if (!isInside) return nullptr;
    const auto graphics = object.GetAll<Graphic>();
    const bool isTarget = std::ranges::any_of(graphics, [](const auto& one) { return one->IsEnabled() && one->isTouchTarget; });
    return isTarget ? &object : nullptr;
}

// From the canvas down to the part.
std::vector<const Object*> WayTo(const Object& object)
{
    std::vector<const Object*> way;
    std::size_t fromCanvas = 0;
    for (const Object* above = &object; above; above = above->Parent().get()) {
        way.push_back(above);
        // Overwritten on the way up, so the outermost canvas counts, the one where Canvases stops
        // too. Without any canvas the way starts at the root.
        if (above->Get<Canvas>()) fromCanvas = way.size();
    }
    if (fromCanvas > 0) way.resize(fromCanvas);
    std::ranges::reverse(way);
    return way;
}
}

void Screen::Paint(Painter& painter)
{
    for (const auto& canvas : Canvases()) Paint(*canvas->Host(), painter);
}

void Screen::Paint(const Object& part, Painter& painter) { PaintPart(part, kWindow, nullptr, painter); }

Handle<Object> Screen::Hit(Vector2 place)
{
    const auto canvases = Canvases();
    for (auto canvas = canvases.rbegin(); canvas != canvases.rend(); ++canvas)
        if (Object* const hit = HitPart(*(*canvas)->Host(), kWindow, nullptr, place)) return hit;
    return nullptr;
}

Vector2 Screen::MiddleOf(const Object& target)
{
    std::vector<std::pair<const Object*, Area>> way;
    for (const Object* const part : WayTo(target))
        way.emplace_back(part, way.empty() ? AreaOf(*part, kWindow, nullptr)
                                           : AreaOf(*part, way.back().second, &way.back().first->placement()));
    const Area area = way.back().second;
    Vector2 place(area.x + area.width / 2, area.y + area.height / 2);
    // The opposite of HitPart, from the target upwards: each object scales the point first and
    // then turns it. At scale 2 around (100, 100), the centre (120, 100) goes to (140, 100).
    for (auto part = way.rbegin(); part != way.rend(); ++part) {
        const Shape shape(*part->first);
        const Vector2 pivot = PivotOf(*part->first, part->second);
        place = pivot + Turn((place - pivot) * shape.scale, shape.degrees);
    }
    return place;
}
