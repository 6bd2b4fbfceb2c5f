#pragma once

#include "engine/ui/Image.h"

// A picture of slugs on their way, below the lists of a screen: seen while these leave it room.
class StrollingSlugs : public Image {
public:
    void Paint(Painter& painter, const Area& area) const override;
};
