#pragma once

#include "engine/Component.h"

// A window onto something larger, moved by dragging and by the wheel. Its parts are "Viewport/Content"; the scroll
// position is the content's anchored position.
class ScrollView : public Component {
public:
    ScrollView() { isVertical = true; }

    FIELD(bool, isHorizontal, isVertical);
    FIELD(Handle<Object>, Viewport, Content);
    FIELD(Optional<Object>, Bar);   // its knob shows how much there is
};
