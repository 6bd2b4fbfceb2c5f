#pragma once

#include "engine/draw/World.h"
#include "engine/ui/Graphic.h"

class Skeleton;

// Draws the slug of a skeleton, layer upon layer, in the colours of its body. It breathes, sways its eyes and blinks. One
// that has no slots for a face is a foal, drawn in one piece.
class SlugFigure {
public:
    // `figure` carries the skeleton. `undressed` is used if nothing has set its skin or its colour.
    struct Undressed { const Sprite& skin; Color color; };
    void Paint(Painter& painter, const Area& area, const Object& figure, const Undressed& undressed,
               bool isMirrored) const;

    bool castsShadow = true;

private:
    const std::string& ColorsOf(Color body) const;
    // The last result of ColorsOf, and the colour it is for.
    mutable Color _body{0, 0, 0, 0};
    mutable std::string _colors;
};

// A slug on a panel.
class SlugPicture : public Graphic {
public:
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(Sprite, picture);
    FIELD(bool, isMirrored);

private:
    SlugFigure _figure;
};

// A slug in a world. It looks along its object's right side.
class SlugStandee : public Standee {
public:
    void Paint(Painter& painter, const Area& area, const Camera& camera) const override;
    bool CastsShadow() const { return _figure.castsShadow; }
    void SetCastsShadow(bool castsShadow) { _figure.castsShadow = castsShadow; }

private:
    SlugFigure _figure;
};
