#pragma once

#include "engine/Stream.h"
#include "engine/ui/Pointer.h"
#include "engine/ui/Graphic.h"

// A switch: a slime trail with a drop as knob.
class Toggle : public Graphic, public TapHandler {
public:
    Toggle() { interactable = true; }

    Stream<bool> OnChange();  // by the player or by the game
    void OnTap(const PointerEvent& event) override;
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(bool, isOn, interactable);
};
