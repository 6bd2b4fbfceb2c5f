#pragma once

#include <array>
#include <string>

#include "engine/draw/World.h"
#include "framework/enums/RacecourseEnums.h"
#include "race/course/Crowd.h"

// The ring where the slugs of a race are shown, as it is seen from its middle: a wall with the banners of the fans all
// round, and the fans behind it.
class Paddock : public Scenery {
public:
    void OnCreate() override;
    void Paint(View& view) const override;

    // The fans behind a slug in that direction, in degrees as objects turn, hold up its name.
    void Cheer(float degrees, const std::string& name);

    FIELD(RacecourseWeatherEnum, weather);

private:
    static constexpr int kBanners = 18;

    void PaintGround(View& view) const;
    void PaintWall(View& view) const;
    void PaintBanner(View& view, int number) const;

    std::array<std::string, kBanners> _banners;
    Crowd _crowd;
    Figure _tree, _hills, _cloud;
};
