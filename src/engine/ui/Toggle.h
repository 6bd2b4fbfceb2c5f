#pragma once

#include "engine/ui/Graphic.h"
#include "engine/ui/Pointer.h"

// A switch: a slime trail with a knob at one of its ends. Watch `isOn` to hear of changes.
class Toggle : public Graphic, public TapHandler {
public:
    Toggle() { interactable = true; }

    void OnTap(const PointerEvent& event) override;
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(bool, isOn, interactable);
    FIELD(Color, ground);  // while it is off
    FIELD(Sprite, knob);
};
