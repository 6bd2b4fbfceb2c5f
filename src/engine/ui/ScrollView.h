#pragma once

#include "engine/ui/Graphic.h"
#include "engine/ui/Pointer.h"

// A window onto something larger, moved by dragging and by the wheel. Its parts are "Viewport/Content"; the scroll
// position is the content's anchored position.
class ScrollView : public Graphic, public DragHandler {
public:
    ScrollView();

    static Object& MakeContent(Object& host);   // for a new scroll view; returns the object that holds its parts
    static void FitContent(Object& host);       // call it once the size is known
    Handle<Object> AddRow();                    // one more copy of the row, at the end of the list

    bool TakesDrag(Vector2 way) const override;
    void OnDrag(Vector2 way) override;
    void OnDragEnd(Vector2 speed) override;
    void OnWheel(Vector2 steps) override;
    void OnFrame() override;
    void OnLayout() override;
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(bool, isHorizontal, isVertical);
    FIELD(Handle<Object>, Viewport, Content);
    FIELD(Optional<Object>, row);  // a template: the code fills the list with copies of it
    FIELD(Sprite, everySecond);    // the ground of the second row, the fourth, …
    FIELD(bool, hasBar);
    FIELD(Color, ground);  // of the bar; its knob has the view's colour

private:
    void Move(Vector2 way);

    Vector2 _speed{0, 0};  // after a drag, in units per second
};
