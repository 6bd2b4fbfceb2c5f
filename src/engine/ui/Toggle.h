#pragma once

#include "engine/ui/Graphic.h"
#include "engine/ui/Pointer.h"

// A switch: a slime trail with a knob at one of its ends. It has no event: use Watch to follow `isOn`.
class Toggle : public Graphic, public TapHandler {
public:
    Toggle() { interactable = true; }

    void OnTap(const PointerEvent& event) override;
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(bool, isOn, interactable);
    FIELD(Color, ground);  // while it is off
    FIELD(Sprite, knob);
};
