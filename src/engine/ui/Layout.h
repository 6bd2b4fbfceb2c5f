#pragma once

#include "engine/Component.h"
#include "engine/draw/Painter.h"

enum class LayoutKind { Row, Column, Grid, None };

// Space inside an edge; in a template "12", "12 8" (above and below, at the sides) or all four, clockwise from the top.
struct Insets { float top = 0, right = 0, bottom = 0, left = 0; };

// Places the active parts of its object one after the other, at the end of each frame and when it is asked to.
class Layout : public Component {
public:
    Layout();
    void OnLayout() override;

    FIELD(LayoutKind, layout);
    FIELD(float, gap);
    FIELD(Insets, padding);
    FIELD(int, columns);            // of a grid; 0: as many as fit
    FIELD(HorizontalAlign, align);  // of a column's parts, of whole rows else
    FIELD(bool, fits);              // the object grows and shrinks with its parts
};

// What a part asks of the layout that it stands in.
class LayoutElement : public Component {
public:
    FIELD(bool, isFree);            // it keeps the place that its template gives it
    FIELD(float, minHeight);
};
