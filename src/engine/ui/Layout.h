#pragma once

#include "engine/Component.h"

// Places the parts of its object, at the end of each frame and when it is asked to.
class LayoutGroup : public Component {
public:
    virtual void Arrange() = 0;
    static void ArrangeBelow(Object& root);  // all layouts of a tree at once, the innermost first
};

enum class LayoutKind { Row, Column, Grid };

// Space inside an edge, "12", "12 8" (above and below, at the sides) or all four, clockwise from the top.
struct Insets { float top = 0, right = 0, bottom = 0, left = 0; };

// Active parts one after the other, in their order.
class Layout : public LayoutGroup {
public:
    void Arrange() override;

    FIELD(LayoutKind, layout);
    FIELD(float, gap);
    FIELD(Insets, padding);
    FIELD(int, columns);   // of a grid
    FIELD(bool, fits);     // the object grows and shrinks with its parts
};
