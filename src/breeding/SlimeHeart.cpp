#include <algorithm>

#include "engine/Time.h"
#include "engine/ui/Graphic.h"

namespace {
// A heart that appears as if two trails of slime drew it, from the notch down to the tip.
class SlimeHeart : public Graphic {
public:
    void OnEnable() override { _begin = Time::Now(); }

    void Paint(Painter& painter, const Area& area) const override
    {
        constexpr double kSeconds = 0.8;
        const auto drawn = static_cast<float>(std::min((Time::Now() - _begin) / kSeconds, 1.0));
        painter.BeginClip({area.x, area.y, area.width, area.height * drawn});
        painter.Picture(area, picture);
        painter.End();
    }

    FIELD(Sprite, picture);

private:
    double _begin = 0;
};
const ComponentType<SlimeHeart> kType;
}
