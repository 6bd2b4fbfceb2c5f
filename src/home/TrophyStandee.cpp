/*
 * Draws a cup in layers from back to front: stalks with eyes, the cup, its emblem, the shine. The
 * cup itself is painted flat; a turn is shown by narrowing stalks and emblem around its middle by
 * the cosine of the angle.
 */
#include "home/TrophyStandee.h"

#include <cmath>
#include <glm/trigonometric.hpp>

#include "engine/Time.h"
#include "engine/draw/Painter.h"

namespace {
const ComponentType<TrophyStandee> kType;

constexpr float kEmblemHeight = 0.52f, kEmblemSize = 0.19f;  // in parts of the picture's height
constexpr double kBlinkSeconds = 0.14, kSecondsToBlink = 4;

// Rounded, so that each width is drawn only once.
float SeenWidth(float degrees)
{
    constexpr float kSteps = 24;
    // At 45 degrees 0.707 * 24 = 16.97 is rounded to 17, which gives 17 / 24.
    return std::round(std::cos(glm::radians(degrees)) * kSteps) / kSteps;
}
}

void TrophyStandee::Paint(Painter& painter, const Area& area, const Camera&) const
{
    const float turn = SeenWidth(Host()->EulerAngles().y);
    const Vector2 middle(area.x + area.width / 2, area.y + area.height);
    // Sibling index and place shift the time, to spread the blinks of the cups.
    const bool isBlinking = std::fmod(Time::Now() + Host()->SiblingIndex() + middle.x / 100, kSecondsToBlink) < kBlinkSeconds;
    if (turn != 0) {
        painter.BeginMove({0, 0}, {std::abs(turn), 1}, 0, middle);
        painter.Picture(area, Part("_stalks"));
        painter.Picture(area, Part(isBlinking ? "_lids" : "_pupils"), {}, isMirrored != turn < 0);
        painter.End();
    }
    painter.Picture(area, picture);
    // Beyond 90 degrees the width is negative and the emblem faces away.
    if (turn > 0) {
        const float size = area.height * kEmblemSize;
        painter.BeginMove({0, 0}, {turn, 1}, 0, middle);
        painter.Picture({middle.x - size / 2, middle.y - area.height * kEmblemHeight - size / 2, size, size}, emblem);
        painter.End();
    }
    painter.Picture(area, Sprite("trophies/shine"));
}
