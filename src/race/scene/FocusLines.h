#pragma once

#include "engine/ui/Graphic.h"

// Flickering lines from the edges of the picture, for the last effort of the race.
class FocusLines : public Graphic {
public:
    void Paint(Painter& painter, const Area& area) const override;
};
