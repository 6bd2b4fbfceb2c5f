/*
 * Compares where a touch starts and ends, and reports it as a flick, as a tap on an object, or not
 * at all.
 */
#include "framework/touch/TouchManager.h"

#include <cmath>

#include "engine/Input.h"
#include "engine/space/BoxCollider.h"

Handle<Object> TouchManager::FindTouched()
{
    const auto camera = Camera::Main();
    return camera ? BoxCollider::FindNearest(camera->RayFromScreen(Input::Position())) : nullptr;
}

void TouchManager::OnFrame()
{
    // The press comes first: if both fall in one frame, the way is zero and counts as a tap.
    if (Input::IsPressed()) _touchDownPosition = Input::Position();
    if (Input::IsReleased()) Tell(Input::Position() - _touchDownPosition);
}

void TouchManager::Tell(Vector2 way) const
{
    constexpr float kFlickDistance = 100, kTapDistanceSquared = 150;
    const float across = std::abs(way.x), along = std::abs(way.y);
    if (across > along && across > kFlickDistance) (way.x > 0 ? _onRightFlick : _onLeftFlick).Next();
    if (along > across && along > kFlickDistance) (way.y > 0 ? _onUpFlick : _onDownFlick).Next();

    // A way of (9, 8) gives 145 and is a tap; (10, 8) gives 164 and is not. A flick is far above
    // this limit, so no touch is both.
    if (across * across + along * along > kTapDistanceSquared) return;
    if (const auto touched = FindTouched()) _onTouchGameObject.Next(touched);
}
