#pragma once

#include "engine/ui/Graphic.h"

// A picture, tinted with its colour. "styles/green" fills the object with a box of that style instead: so the game can
// change the look of a button like any other picture. Without a picture it is a plain area of its colour.
class Image : public Graphic {
public:
    void Paint(Painter& painter, const Area& area) const override;
    float LipHeight() const override;

    FIELD(Sprite, sprite);
    FIELD(bool, isMirrored);
};
