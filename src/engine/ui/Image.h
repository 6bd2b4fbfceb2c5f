#pragma once

#include "engine/ui/Graphic.h"

// A picture, tinted with its colour. The sprite "styles/green" is drawn as a box of that style, so code can change the
// look of a button like any other picture. Without a sprite it is filled with its colour, unless that is white.
class Image : public Graphic {
public:
    void Paint(Painter& painter, const Area& area) const override;
    float LipHeight() const override;

    FIELD(Sprite, sprite);
    FIELD(bool, isMirrored);
};
