#pragma once

#include "engine/ui/Image.h"

// A picture below lists of the same parent. It is drawn only while the lists leave it room.
class PictureBelow : public Image {
public:
    void Paint(Painter& painter, const Area& area) const override;

protected:
    bool HasRoom(const Area& area) const;

private:
    FIELD(float, sky);  // how far a list may reach into it
};

// A meadow with slugs on their way.
class StrollingSlugs : public PictureBelow {
public:
    void Paint(Painter& painter, const Area& area) const override;
};
