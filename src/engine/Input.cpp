#include "engine/Input.h"

#include <cmath>
#include <ranges>

#include "engine/Log.h"
#include "engine/Time.h"
#include "engine/ui/Button.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/EventSystem.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Screen.h"

namespace {
constexpr float kDragBegins = 12;    // units of the window; a shorter movement is still a tap
constexpr double kDoubleTap = 0.3;   // seconds
constexpr double kHeldStill = 0.1;   // seconds without a movement, after which a drag ends without a throw

// `from` or its nearest parent that has a component of type Handler, enabled or not.
template <class Handler>
Handle<Object> FindHandler(Handle<Object> from)
{
    for (; from; from = from->Parent())
        for (const auto& component : from->Components())
            if (dynamic_cast<Handler*>(component.get())) return from;
    return nullptr;
}

template <class Handler, class Call>
void ForHandlers(Handle<Object> object, Call call)
{
    if (!object) return;
    for (const auto& component : object->GetAll<Component>()) {
        if (!component || !component->IsOn()) continue;
        if (auto* const handler = dynamic_cast<Handler*>(component.get())) call(*handler);
    }
}

Vector2 FromBottom(Vector2 place) { return {place.x, Screen::kSize.y - place.y}; }

Input& TheInput() { return App::Current().service<Input>(); }
}

bool Input::IsPressed() { return TheInput()._isPressed; }
bool Input::IsReleased() { return TheInput()._isReleased; }
bool Input::IsHeld() { return TheInput()._isHeld; }
Vector2 Input::Position() { return FromBottom(TheInput()._place); }
bool Input::IsBackReleased() { return TheInput()._isBackReleased && !TheInput()._isBackUsed; }
void Input::UseBack() { TheInput()._isBackUsed = true; }

// Finds what was hit while the screen is still as the player saw it. Handlers are called later, with the deliveries.
void Input::TakeIn()
{
    _isPressed = _isReleased = _isBackReleased = false;
    _lastFrame = std::exchange(_thisFrame, Time::RealSinceStart());
    while (!_events.empty()) {
        // A second press waits for the next frame, so that pollers see both.
        if (_events.front().beginsPress && (_isPressed || _isReleased)) return;
        const auto take = std::move(_events.front().take);
        _events.pop_front();
        Log::Guard(take);
    }
}

void Input::TakePress(Vector2 place)
{
    _place = _pressPlace = place;
    _isHeld = _isPressed = true;
    _hit = Screen::Hit(place);
    _pressed = _tapped = _dragged = nullptr;
    _dragTime = _lastFrame;  // the pointer may move in this same frame
    _dragSpeed = {0, 0};
    if (!_hit || !EventSystem::LetsTouchesPass()) return;

    _pressed = FindHandler<PressHandler>(_hit);
    _tapped = FindHandler<TapHandler>(_hit);
    _button = _hit->GetInParents<Button>();
    if (_button) _button->SetPressed(true);
    App::Current().Deliver([event = PointerEvent{FromBottom(place), _hit}, to = _pressed] {
        ForHandlers<PressHandler>(to, [&](PressHandler& handler) { handler.OnPress(event); });
    });
    if (_target && _tapped != _target->Host()) App::Current().Deliver([target = _target] { if (target) target->Leave(); });
}

// The object that got OnPress also gets OnRelease, wherever the pointer is.
void Input::EndPress()
{
    if (_button) _button->SetPressed(false);
    App::Current().Deliver([event = PointerEvent{FromBottom(_place), _hit}, to = _pressed] {
        ForHandlers<PressHandler>(to, [&](PressHandler& handler) { handler.OnRelease(event); });
    });
    _pressed = nullptr;
    _button = nullptr;
}

void Input::TakeMove(Vector2 place)
{
    const Vector2 way = FromBottom(place) - FromBottom(_place);
    _place = place;
    if (!_isHeld) return;
    if (_dragged) return Drag(way);

    const Vector2 moved = FromBottom(place) - FromBottom(_pressPlace);
    if (std::hypot(moved.x, moved.y) < kDragBegins || !EventSystem::LetsTouchesPass()) return;
    _dragged = FindDragged(moved);
    if (!_dragged) return;
    EndPress();
    _tapped = nullptr;
    Drag(moved);
}

Handle<Object> Input::FindDragged(Vector2 way) const
{
    for (auto object = FindHandler<DragHandler>(_hit); object; object = FindHandler<DragHandler>(object->Parent())) {
        bool isTaken = false;
        ForHandlers<DragHandler>(object, [&](DragHandler& handler) { isTaken = isTaken || handler.TakesDrag(way); });
        if (isTaken) return object;
    }
    return nullptr;
}

void Input::Drag(Vector2 way)
{
    const double now = Time::RealSinceStart();
    if (now != _dragTime) {  // else a quick mouse has moved several times in this frame
        _dragSeconds = static_cast<float>(now - std::exchange(_dragTime, now));
        _speedBefore = std::exchange(_dragSpeed, {0, 0});
    }
    _dragSpeed += way / _dragSeconds;
    App::Current().Deliver([way, to = _dragged] {
        ForHandlers<DragHandler>(to, [&](DragHandler& handler) { handler.OnDrag(way); });
    });
}

void Input::TakeRelease(Vector2 place)
{
    if (!_isHeld) return;
    _place = place;
    _isHeld = false;
    _isReleased = true;
    if (_dragged) {
        const double rest = Time::RealSinceStart() - _dragTime;
        Vector2 speed = rest < kHeldStill ? _dragSpeed : Vector2(0, 0);
        // The release cuts the last frame short: a quick mouse has made only a part of its movements there.
        const bool wasFaster = std::hypot(_speedBefore.x, _speedBefore.y) > std::hypot(_dragSpeed.x, _dragSpeed.y);
        if (wasFaster && rest + _dragSeconds < kHeldStill) speed = _speedBefore;
        App::Current().Deliver([speed, to = _dragged] {
            ForHandlers<DragHandler>(to, [&](DragHandler& handler) { handler.OnDragEnd(speed); });
        });
        return;
    }
    EndPress();
    const auto hit = Screen::Hit(place);
    if (_tapped && FindHandler<TapHandler>(hit) == _tapped && EventSystem::LetsTouchesPass()) Tap(place, hit);
}

void Input::Tap(Vector2 place, Handle<Object> hit)
{
    const double now = Time::RealSinceStart();
    const bool isAgain = _tapped == _lastTapped && now - _tapTime <= kDoubleTap;
    _tapCount = isAgain ? _tapCount + 1 : 1;
    _tapTime = now;
    _lastTapped = _tapped;
    App::Current().Deliver([event = PointerEvent{FromBottom(place), hit, _tapCount}, to = _tapped] {
        ForHandlers<TapHandler>(to, [&](TapHandler& handler) { handler.OnTap(event); });
    });
}

// Simulates a touch on a button with `takesEnter`, so that code which waits for any touch sees it, too. Covered buttons
// are skipped. The last one in tree order wins: it is on top, such as in a dialog over a screen.
void Input::TapByEnter()
{
    if (_isHeld || !EventSystem::LetsTouchesPass()) return;
    const auto buttons = App::Current().stage().FindComponents<Button>();
    for (const auto& button : std::views::reverse(buttons)) {
        if (!button->takesEnter) continue;
        const Vector2 place = Screen::MiddleOf(*button->Host());
        const auto hit = Screen::Hit(place);
        if (!hit || hit->GetInParents<Button>() != button) continue;
        TakePress(place);
        return TakeRelease(place);
    }
}

void Input::TakeWheel(Vector2 place, Vector2 steps)
{
    if (!EventSystem::LetsTouchesPass()) return;
    App::Current().Deliver([steps, to = FindHandler<DragHandler>(Screen::Hit(place))] {
        ForHandlers<DragHandler>(to, [&](DragHandler& handler) { handler.OnWheel(steps); });
    });
}

void Input::TakeKey(Key key)
{
    if (key == Key::Back) {
        if (std::exchange(_isBackHeld, true)) return;
        _isBackUsed = _target || _openList;  // then the key only leaves the field or the list
        App::Current().Deliver([target = _target, list = _openList] {
            if (target) target->Leave();
            if (list) list->Choose(-1);
        });
    } else if (key == Key::Enter && !_target) {
        _isEnterHeld = !_hasEnterTyped;  // not if the same press has confirmed typed text
    } else if (_target) {
        _hasEnterTyped |= key == Key::Enter;
        App::Current().Deliver([key, to = _target] { if (to && to->HasFocus()) to->Press(key); });
    }
}

void Input::TakeKeyUp(Key key)
{
    if (key == Key::Back) _isBackReleased |= std::exchange(_isBackHeld, false);
    if (key != Key::Enter) return;
    _hasEnterTyped = false;
    if (std::exchange(_isEnterHeld, false)) TapByEnter();
}

void Input::TakeText(const std::string& text, bool isComposed)
{
    if (!_target) return;
    App::Current().Deliver([=, to = _target] {
        if (to && to->HasFocus()) isComposed ? to->Compose(text) : to->Type(text);
    });
}
