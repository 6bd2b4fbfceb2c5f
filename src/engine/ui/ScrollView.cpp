/*
 * Scrolls by moving Content inside the clipping Viewport. Drags, the wheel and the glide after a
 * drag all go through Move, which keeps the place in range; OnLayout calls it without a way to go,
 * just to check the range again. The Layout that MakeContent gives to Content makes it as high as
 * its rows, and so sets how far it can scroll.
 */
#include "engine/ui/ScrollView.h"

#include <algorithm>
#include <cmath>

#include "engine/Time.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Image.h"
#include "engine/ui/Layout.h"

namespace {
const ComponentType<ScrollView> kType;
constexpr float kWheelStep = 60, kBarWidth = 8;
constexpr float kSlowing = 5;     // how fast content slows down after a drag, per second
constexpr float kStill = 10;      // units per second: slower content stops

void PutAtTop(Placement& placement, Vector2 size)
{
    placement.isOnCanvas = true;
    placement.size = size;
    // Move relies on this corner: with it, (0, 0) is the start of the content.
    placement.anchor = placement.pivot = {0, 1};
    placement.anchoredPosition = {0, 0};
}
}

ScrollView::ScrollView() { isVertical = true; }

Object& ScrollView::MakeContent(Object& host)
{
    Object& viewport = host.Adopt(Object::MakeApart("Viewport"));
    viewport.Add<Clip>();
    Object& content = viewport.Adopt(Object::MakeApart("Content"));
    content.Add<Layout>()->fits = true;
    return content;
}

void ScrollView::FitContent(Object& host)
{
    const auto viewport = host.Find("Viewport");
    PutAtTop(viewport->placement(), host.Size());
    PutAtTop(viewport->Find("Content")->placement(), host.Size());
}

Handle<Object> ScrollView::AddRow()
{
    // Counted before the clone joins: with one row there, the new one is the second.
    const bool isSecond = Content->ChildCount() % 2 == 1;
    const auto added = row->Clone(Content);
    if (everySecond && isSecond) added->GetOrAdd<Image>()->sprite = everySecond;
    added->SetActive(true);
    return added;
}

// Takes only drags in its own direction, so that a list around or inside it can take the others.
bool ScrollView::TakesDrag(Vector2 way) const
{
    return std::abs(way.x) > std::abs(way.y) ? isHorizontal : isVertical;
}

void ScrollView::OnDrag(Vector2 way)
{
    _speed = {0, 0};
    Move(way);
}

// A speed in a direction that is switched off would keep OnFrame busy without moving anything.
void ScrollView::OnDragEnd(Vector2 speed) { _speed = {isHorizontal ? speed.x : 0, isVertical ? speed.y : 0}; }

void ScrollView::OnWheel(Vector2 steps)
{
    _speed = {0, 0};
    Move(isVertical ? Vector2(0, -steps.y * kWheelStep) : Vector2(-steps.y * kWheelStep, 0));
}

void ScrollView::OnFrame()
{
    if (_speed == Vector2(0, 0)) return;
    Move(_speed * Time::Delta());
    // The factor depends on the time passed, not on the number of frames: after 0.2 seconds about
    // 37 % of the speed is left. As this only approaches 0, kStill ends it.
    _speed *= std::exp(-kSlowing * Time::Delta());
    if (std::hypot(_speed.x, _speed.y) < kStill) _speed = {0, 0};
}

void ScrollView::OnLayout() { Move({0, 0}); }  // the content may have become smaller

void ScrollView::Move(Vector2 way)
{
    const Vector2 seen = Viewport->Size(), whole = Content->Size();
    Vector2 place = Content->AnchoredPosition();
    // With 400 seen of 1000, x runs from -600 to 0 and y from 0 to 600. Content smaller than the
    // view has to stay at 0.
    if (isHorizontal) place.x = std::clamp(place.x + way.x, std::min(seen.x - whole.x, 0.0f), 0.0f);
    if (isVertical) place.y = std::clamp(place.y + way.y, 0.0f, std::max(whole.y - seen.y, 0.0f));
    if (place != Content->AnchoredPosition()) Content->SetAnchoredPosition(place);
}

void ScrollView::Paint(Painter& painter, const Area& area) const
{
    const float seen = Viewport->Size().y, whole = Content->Size().y;
    if (!hasBar || whole <= seen) return;
    const Area bar{area.x + area.width - kBarWidth, area.y, kBarWidth, area.height};
    painter.Box(bar, {.face = ground, .radius = kBarWidth / 2});
    // Scrolled by 300, with 400 seen of 1000, the knob reaches from 0.3 to 0.7 of the bar.
    const float top = Content->AnchoredPosition().y / whole, height = seen / whole;
    painter.Box({bar.x, bar.y + top * bar.height, bar.width, height * bar.height}, {.face = color, .radius = kBarWidth / 2});
}
