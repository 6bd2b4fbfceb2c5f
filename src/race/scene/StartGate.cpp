/*
 * Paints a gate of twelve numbered doors across the course. DoorOf turns a number and the open
 * value into a foot point and two edges in the world, and PaintDoor lays boards and figures out
 * along these edges in shares from 0 to 1, so that all of it swings with the door. Paint lays the
 * shadow and hands the doors in sight to the view with their distance. The figures are strokes,
 * which OutlineOf widens into areas.
 */
#include "race/scene/StartGate.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <numbers>

#include "engine/App.h"
#include "engine/draw/View.h"
#include "framework/ZekkenColorEnum.h"
#include "race/scene/Course.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<StartGate> kType;

constexpr int kDoors = 12;
constexpr float kWidth = 1.51f, kHeight = 1.05f, kAhead = 1.2f;  // in metres; just before the slugs' noses
constexpr Color kPost = Color::Rgb(0xfffaea), kPostShade = Color::Rgb(0xe3d9bf), kDeep = Color::Rgb(0x3f2a0b);
constexpr Color kCream = Color::Rgb(0xfbea8b), kShadow = kDeep.WithAlpha(0.16f);

// Figures are painted as lines, for they lie in the plane of the door. Each fits into a box of 1 × 1.
using Line = std::vector<Vector2>;
// The index is the digit itself, so the order from 0 to 9 matters. In each box x runs to the right
// and y upward.
const std::vector<Line> kFigures[] = {
    {{{0.5f, 1}, {0.2f, 0.9f}, {0.06f, 0.5f}, {0.2f, 0.1f}, {0.5f, 0}, {0.8f, 0.1f}, {0.94f, 0.5f}, {0.8f, 0.9f}, {0.5f, 1}}},
    {{{0.25f, 0.8f}, {0.58f, 1}, {0.58f, 0}}},
    {{{0.1f, 0.76f}, {0.28f, 0.97f}, {0.6f, 0.99f}, {0.85f, 0.8f}, {0.78f, 0.52f}, {0.1f, 0}, {0.92f, 0}}},
    {{{0.12f, 0.9f}, {0.45f, 1}, {0.8f, 0.9f}, {0.8f, 0.63f}, {0.42f, 0.53f}, {0.84f, 0.42f}, {0.86f, 0.13f}, {0.48f, 0}, {0.08f, 0.12f}}},
    {{{0.64f, 0}, {0.64f, 1}, {0.06f, 0.28f}, {0.95f, 0.28f}}},
    {{{0.85f, 1}, {0.22f, 1}, {0.16f, 0.56f}, {0.55f, 0.63f}, {0.88f, 0.43f}, {0.82f, 0.1f}, {0.46f, 0}, {0.08f, 0.12f}}},
    {{{0.78f, 0.96f}, {0.34f, 0.82f}, {0.1f, 0.35f}, {0.28f, 0.03f}, {0.7f, 0.03f}, {0.9f, 0.32f}, {0.7f, 0.58f}, {0.3f, 0.56f}, {0.12f, 0.38f}}},
    {{{0.08f, 1}, {0.9f, 1}, {0.38f, 0}}},
    {{{0.5f, 0.55f}, {0.16f, 0.72f}, {0.22f, 0.95f}, {0.5f, 1}, {0.78f, 0.95f}, {0.84f, 0.72f}, {0.5f, 0.55f}, {0.1f, 0.32f}, {0.2f, 0.06f}, {0.5f, 0}, {0.8f, 0.06f}, {0.9f, 0.32f}, {0.5f, 0.55f}}},
    {{{0.22f, 0.04f}, {0.66f, 0.18f}, {0.9f, 0.65f}, {0.72f, 0.97f}, {0.3f, 0.97f}, {0.1f, 0.68f}, {0.3f, 0.42f}, {0.7f, 0.44f}, {0.88f, 0.62f}}},
};

// Out along one side and back along the other.
std::vector<Vector2> OutlineOf(const Line& line, float width)
{
    // Needs at least two points, and neighbours must differ, for a direction of length 0 cannot be
    // normalized. Each point gives two corners: a line of 9 points becomes an outline of 18.
    std::vector<Vector2> outline;
    const auto add = [&](std::size_t i, float way) {
        // An end lacks one neighbour, so the other one is mirrored. Both directions are then equal
        // and the stroke ends square.
        const Vector2 before = i == 0 ? line[0] * 2.0f - line[1] : line[i - 1];
        const Vector2 after = i + 1 == line.size() ? line[i] * 2.0f - line[i - 1] : line[i + 1];
        const Vector2 in = glm::normalize(line[i] - before), out = glm::normalize(after - line[i]);
        const Vector2 middle = glm::normalize(Vector2(-in.y - out.y, in.x + out.x));
        // Corners reach further out, so that the stroke keeps its width: at a right angle the
        // factor is 1 / 0.71 = 1.41. The lower limit of 0.5 stops sharp corners at a factor of 2.
        const float reach = 1 / std::max(0.5f, glm::dot(middle, Vector2(-in.y, in.x)));
        // Lengthens the stroke by half its width at both ends.
        const Vector2 end = i == 0 ? -in : i + 1 == line.size() ? in : Vector2(0);
        outline.push_back(line[i] + (middle * (way * reach) + end) * (width / 2));
    };
    for (std::size_t i = 0; i < line.size(); ++i) add(i, 1);
    for (std::size_t i = line.size(); i-- > 0;) add(i, -1);
    return outline;
}
}

StartGate::Door StartGate::DoorOf(const Course& course, int number) const
{
    // Door 1 runs from -0.755 to 0.755 and so has its middle at 0; door 2 begins where it ends.
    const float inside = (static_cast<float>(number) - 1.5f) * kWidth;
    const Vector3 foot = course.At({kAhead, inside}), outward = course.At({kAhead, inside + kWidth}) - foot;
    const Vector3 ahead = glm::normalize(course.At({kAhead + 1, inside}) - foot);
    // At 0 the door stands upright, at 1 it lies flat, pointing ahead. Halfway it is at 45
    // degrees, with its upper edge 0.74 m up and 0.74 m ahead.
    const float angle = open * std::numbers::pi_v<float> / 2;
    return {foot, outward, (Vector3(0, std::cos(angle), 0) + ahead * std::sin(angle)) * kHeight};
}

void StartGate::Paint(View& view) const
{
    const auto course = App::Current().stage().FindComponent<Course>();
    if (!course) return;
    // The foot of a thirteenth door is the far end of the twelfth.
    const Vector3 first = DoorOf(*course, 1).foot, last = DoorOf(*course, kDoors + 1).foot;
    const Vector3 shadow = course->At({kAhead + 1.5f, 0}) - course->At({kAhead, 0});
    view.Lay({first, last, last + shadow, first + shadow}, kShadow);
    for (int number = 1; number <= kDoors; ++number) {
        const Door door = DoorOf(*course, number);
        if (!view.Sees(door.foot, door.foot + door.outward)) continue;
        // The nearer end gives the distance by which the door is ordered among the other things in
        // the view.
        const float distance = std::min(view.From(door.foot).z, view.From(door.foot + door.outward).z);
        view.Stand(distance, [=, this, &view] { PaintDoor(view, door, number); });
    }
}

void StartGate::PaintDoor(View& view, const Door& door, int number) const
{
    const auto at = [&](Vector2 place) { return door.foot + door.outward * place.x + door.up * place.y; };
    const auto board = [&](Vector2 low, Vector2 high, Color color) {
        view.Lay({at(low), at({high.x, low.y}), at(high), at({low.x, high.y})}, color);
    };
    const auto player = GameRacerModel::Get()->FindPlayer();
    const bool isPlayers = player && player->Id() == number;
    const Color gate = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(number));
    // This board shows only where the next one leaves it free: as a cream frame around the
    // player's door, as a dark strip along the foot of the others.
    board({0.04f, 0}, {0.96f, 0.94f}, isPlayers ? kCream : gate.Mixed(kDeep, 0.25f));
    board(isPlayers ? Vector2(0.1f, 0.08f) : Vector2(0.04f, 0.1f), isPlayers ? Vector2(0.9f, 0.86f) : Vector2(0.96f, 0.94f), gate);

    // Those in front of the gate can read it.
    const bool isReversed = glm::dot(view.Right(), door.outward) < 0;
    const std::string figures = std::to_string(number);
    const float width = figures.size() == 1 ? 0.4f : 0.32f, gap = 0.07f;
    // Centres the number: two figures take 0.32 × 2 + 0.07 = 0.71 and start at 0.145 and 0.535, a
    // single one takes 0.4 and starts at 0.3.
    const float all = width * static_cast<float>(figures.size()) + gap * static_cast<float>(figures.size() - 1);
    const auto paint = [&](float thickness, Color color) {
        for (std::size_t i = 0; i < figures.size(); ++i) {
            const float left = 0.5f - all / 2 + static_cast<float>(i) * (width + gap);
            for (const Line& line : kFigures[figures[i] - '0']) {
                std::vector<Vector3> corners;
                for (const Vector2 corner : OutlineOf(line, thickness)) {
                    const float x = left + corner.x * width;
                    // Seen from the other side, x = 0.3 moves to 0.7; that mirrors both the
                    // figures and their order.
                    corners.push_back(at({isReversed ? 1 - x : x, 0.2f + corner.y * 0.58f}));
                }
                view.Lay(corners, color);
            }
        }
    };
    // The wide dark strokes come first and the narrow light ones over them, which leaves a dark
    // rim of 0.11 on each side. The other way round the light ones would be hidden.
    paint(0.42f, kDeep);
    paint(0.2f, kPost);

    // The posts take their width from the view, so they do not get thin when seen from the side.
    // Their height follows the door's edge, so they tip over with it.
    const Vector3 aside = view.Right() * 0.07f, top = door.up * 1.1f;
    for (const Vector3 foot : {door.foot, door.foot + door.outward}) {
        view.Lay({foot - aside, foot + aside, foot + aside + top, foot - aside + top}, kPost);
        view.Lay({foot + aside * 0.3f, foot + aside, foot + aside + top, foot + aside * 0.3f + top}, kPostShade);
    }
}
