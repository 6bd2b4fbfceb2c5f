#pragma once

#include "engine/ui/Graphic.h"

// A picture, tinted with its colour.
class Image : public Graphic {
public:
    void SetNativeSize();  // the size that the picture was drawn in
    void Paint(Painter& painter, const Area& area) const override;

    FIELD(Sprite, sprite);
    FIELD(bool, isMirrored);
};
