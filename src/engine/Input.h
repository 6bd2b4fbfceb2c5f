#pragma once

#include <deque>
#include <functional>
#include <string>

#include "engine/App.h"
#include "engine/ui/Pointer.h"

class Dropdown;
class InputField;

enum class Key { Back, Enter, Backspace, Delete, Left, Right, Home, End, SelectAll };

// Pointer and keyboard input. The window or a test feeds it; the game reads it in each frame.
class Input : public Service {
public:
    static std::unique_ptr<Input> MakeDefault() { return std::make_unique<Input>(); }

    // ---- For the game. These ignore what the pointer hits, and whether EventSystem lets touches pass
    static bool IsPressed();            // the pointer went down in this frame
    static bool IsReleased();           // it went up in this frame
    static bool IsHeld();
    static Vector2 Position();          // y goes up from the bottom left, in units of the 640 × 1136 window
    // All callers see a press of the back key, until one of them handles it and calls UseBack.
    static bool IsBackReleased();       // in this frame
    static void UseBack();

    // ---- For the window. Places are in the same units, but y goes down from the top left, as for Painter
    void Press(Vector2 place) { Add([=, this] { TakePress(place); }, true); }
    void Move(Vector2 place) { Add([=, this] { TakeMove(place); }); }
    void Release(Vector2 place) { Add([=, this] { TakeRelease(place); }); }
    void Wheel(Vector2 place, Vector2 steps) { Add([=, this] { TakeWheel(place, steps); }); }
    void PressKey(Key key) { Add([=, this] { TakeKey(key); }); }
    void ReleaseKey(Key key) { Add([=, this] { TakeKeyUp(key); }, key == Key::Enter); }  // Enter taps
    void Type(std::string text) { Add([=, this] { TakeText(text, false); }); }      // typed or pasted
    void Compose(std::string text) { Add([=, this] { TakeText(text, true); }); }    // a preview; empty at its end
    Handle<InputField> target() const { return _target; }  // gets typed text; null: no keyboard needed

    void SetTarget(Handle<InputField> target) { _target = target; }
    void SetOpenList(Handle<Dropdown> list) { _openList = list; }  // the back key then only closes this list
    void TakeIn() override;

private:
    struct Event { std::function<void()> take; bool beginsPress; };

    void Add(std::function<void()> take, bool beginsPress = false)
    {
        _events.push_back({std::move(take), beginsPress});
    }
    void TakePress(Vector2 place);
    void TakeMove(Vector2 place);
    void TakeRelease(Vector2 place);
    void TakeWheel(Vector2 place, Vector2 steps);
    void TakeKey(Key key);
    void TakeKeyUp(Key key);
    void TakeText(const std::string& text, bool isComposed);
    void EndPress();
    void Tap(Vector2 place, Handle<Object> hit);  // on `_tapped`
    void TapByEnter();
    Handle<Object> FindDragged(Vector2 way) const;
    void Drag(Vector2 way);

    std::deque<Event> _events;
    double _thisFrame = 0, _lastFrame = 0;  // their real time
    Vector2 _place{0, 0}, _pressPlace{0, 0};
    bool _isHeld = false, _isPressed = false, _isReleased = false;
    bool _isBackHeld = false, _isBackReleased = false, _isBackUsed = false;
    bool _isEnterHeld = false, _hasEnterTyped = false;
    Handle<InputField> _target;
    Handle<Dropdown> _openList;

    // The targets of the current press, chosen when it began.
    Handle<Object> _hit, _pressed, _tapped;
    Handle<class Button> _button;
    Handle<Object> _dragged;
    double _dragTime = 0, _tapTime = -1;
    float _dragSeconds = 0;  // between the last two frames with a movement
    Vector2 _dragSpeed{0, 0}, _speedBefore{0, 0};  // in that frame, and in the one with a movement before it
    int _tapCount = 0;
    Handle<Object> _lastTapped;
};
