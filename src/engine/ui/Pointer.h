#pragma once

#include "engine/Handle.h"
#include "engine/Vector.h"

class Object;

struct PointerEvent {
    Vector2 position;      // on the screen: y goes up from the bottom left, in units of the 640 × 1136 window
    Handle<Object> hit;    // the topmost part under it
    int clickCount = 0;    // of a tap: 2 for a double tap, and so on
};

// Interfaces for components that handle touches: `class Trigger : public Component, public TapHandler`. An event goes
// to the nearest object with such a component, from the hit one upwards, and to no other, even if the component is off.
class TapHandler {
public:
    virtual ~TapHandler() = default;
    virtual void OnTap(const PointerEvent& event) = 0;
};

class PressHandler {
public:
    virtual ~PressHandler() = default;
    virtual void OnPress(const PointerEvent& event) = 0;
    virtual void OnRelease(const PointerEvent& event) = 0;  // wherever the pointer is, or when the press becomes a drag
};

// A press that moves becomes a drag, and no tap, if TakesDrag returns true.
class DragHandler {
public:
    virtual ~DragHandler() = default;
    virtual bool TakesDrag(Vector2 way) const = 0;
    virtual void OnDrag(Vector2 way) = 0;      // since the last call; y goes up
    virtual void OnDragEnd(Vector2 speed) = 0; // per second
    virtual void OnWheel(Vector2 steps) = 0;   // up and to the right
};
