/*
 * Paints the course as a broad band of turf with rails, arrows, a goal post and a start. PaintWay
 * first turns the points of the course into places on the map, then paints from the bottom up, so
 * whatever comes later covers what came before. The band is made of overlapping discs, one for
 * each point.
 */
#include "raceflow/CoursePlan.h"

#include <array>

#include <glm/geometric.hpp>

namespace {
const ComponentType<CoursePlan> kType;

constexpr float kTurfWidth = 34, kRailWidth = 3;
constexpr Color kRail = Color::Rgb(0xfffaea), kTurf = Color::Rgb(0x8fce6a), kShade = Color::Rgb(0x3f2a0b).WithAlpha(0.15f),
                kArrow = Color::Rgb(0xd8f3e8), kPost = Color::Rgb(0xd03f3d), kLine = Color::Rgb(0x3f2a0b);
constexpr std::size_t kArrows = 7;
constexpr TextLook kWord{.size = 20, .isBold = true, .color = Color::Rgb(0x644514), .outline = kRail, .outlineWidth = 0.16f,
                         .horizontal = HorizontalAlign::Center};

void PaintDisc(Painter& painter, Vector2 place, float width, Color color)
{
    painter.Box({place.x - width / 2, place.y - width / 2, width, width}, {.shape = BoxShape::Ellipse, .face = color});
}

// Paints a chevron. The way must have length 1, as the corners are multiples of it. For a way of
// (1, 0) the point lies 6 ahead of the tip and the ends 9 behind it, 9 to either side.
void PaintArrow(Painter& painter, Vector2 tip, Vector2 way)
{
    const Vector2 side(-way.y, way.x);
    const std::array corners{tip + way * 6.0f, tip - way * 4.0f + side * 9.0f, tip - way * 9.0f + side * 9.0f,
                             tip + way * 1.0f, tip - way * 9.0f - side * 9.0f, tip - way * 4.0f - side * 9.0f};
    painter.Shape(corners, kArrow);
}

void PaintWord(Painter& painter, Vector2 middle, const char* word)
{
    painter.Text({middle.x - 60, middle.y - 13, 120, 26}, word, kWord);
}
}

void CoursePlan::PaintWay(Painter& painter, const Area& area) const
{
    std::vector<Vector2> way;
    for (const Vector2 place : Course()) way.push_back(OnMap(place, area));
    // Each layer is finished before the next begins; otherwise the rail of one disc would cover
    // the turf of its neighbour. The rail discs are 34 + 2 * 3 = 40 wide, so 3 remain visible on
    // each side of the turf.
    for (const Vector2 place : way) PaintDisc(painter, place + Vector2(0, 5), kTurfWidth + 2 * kRailWidth, kShade);
    for (const Vector2 place : way) PaintDisc(painter, place, kTurfWidth + 2 * kRailWidth, kRail);
    for (const Vector2 place : way) PaintDisc(painter, place, kTurfWidth, kTurf);
    for (std::size_t i = 1; i <= kArrows; ++i) {
        // Spreads the arrows evenly and leaves both ends free. With 81 points they stand at 10, 20
        // and so on up to 70. As i stays below kArrows + 1, at + 1 is still a valid index,
        // provided that the way has two points or more. Neighbouring points must differ, or there
        // is no direction to normalize.
        const std::size_t at = i * (way.size() - 1) / (kArrows + 1);
        PaintArrow(painter, way[at], glm::normalize(way[at + 1] - way[at]));
    }

    // Start and goal may lie at the same place: one word stands outside the round, the other inside.
    const Vector2 start = way.front(), goal = way.back();
    constexpr float kBeside = 34;
    // Points away from the middle of the area: up for a place in the upper half, down for one in
    // the lower. The goal adds this offset and the start subtracts it, which keeps the two words
    // apart.
    const auto outside = [&](Vector2 place) { return place.y < area.y + area.height / 2 ? -kBeside : kBeside; };
    painter.Box({goal.x - 4, goal.y - 22, 8, 44}, {.face = kPost, .edge = kLine, .radius = 4, .edgeWidth = 2});
    PaintWord(painter, goal + Vector2(0, outside(goal)), "ゴール");
    const bool runsLeft = way[1].x < start.x;
    painter.Picture({start.x - 24, start.y - 26, 48, 44}, Sprite("slug/strip"), {}, !runsLeft);
    PaintWord(painter, start - Vector2(0, outside(start)), "スタート");
}
