#pragma once

#include "engine/Component.h"

// The ground of a screen: fills the window. Switched off, it is neither drawn nor touched; nothing else changes.
class Canvas : public Component {
public:
    FIELD(int, order);             // higher ones lie above; of equals, the later in the scene
    FIELD(bool, hasOwnOrder);      // of a canvas on a canvas: it leaves its place among the parts of the other
};

// Makes its object and all below it paler.
class CanvasGroup : public Component {
public:
    CanvasGroup() { alpha = 1; }

    FIELD(float, alpha);
};

// Switched off, it lets no touch reach the canvas of its object: they go on to what lies below.
class Raycaster : public Component {};

// Cuts off what its object's parts show outside of it.
class Clip : public Component {};
