#pragma once

#include "engine/Component.h"
#include "engine/draw/Painter.h"

enum class LayoutKind { Row, Column, Grid, None };

// Space inside an edge; in a template "12", "12 8" (above and below, at the sides) or all four, clockwise from the top.
struct Insets { float top = 0, right = 0, bottom = 0, left = 0; };

// Arranges the active children of its object, in each frame before drawing and in Object::LayOut.
class Layout : public Component {
public:
    Layout();
    void OnLayout() override;

    FIELD(LayoutKind, layout);
    FIELD(float, gap);
    FIELD(Insets, padding);
    FIELD(int, columns);            // of a grid; 0: as many as fit
    FIELD(HorizontalAlign, align);  // of each part in a column, else of whole rows
    FIELD(bool, fits);              // the object grows and shrinks with its parts
};

// Settings of an object for the Layout of its parent.
class LayoutElement : public Component {
public:
    FIELD(bool, isFree);            // the layout leaves it where it is
    FIELD(float, minHeight);
};
