/*
 * Paints the gate from the single value `open`, which tilts the doors, picks the starter's picture
 * and takes the numbers away. Paint needs a course that has its blocks. It lays the shadow, then
 * gives the starter and the visible doors to the view, the latter as lambdas that call PaintDoor.
 * DoorOf supplies the geometry in the world for the shadow, the starter's side and the doors.
 */
#include "race/course/StartGate.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <numbers>

#include "engine/draw/View.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "race/course/Course.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<StartGate> kType;

constexpr int kDoors = 12;
constexpr float kWidth = 1.51f, kHeight = 1.05f, kAhead = 1.2f;  // in metres; just before the slugs' noses
constexpr Color kPost = Color::Rgb(0xfffaea), kPostShade = Color::Rgb(0xe3d9bf), kDeep = Color::Rgb(0x3f2a0b);
constexpr Color kCream = Color::Rgb(0xfbea8b), kShadow = kDeep.WithAlpha(0.16f);

constexpr Vector2 kDoor{90, 60};  // size of the canvas for the number
constexpr TextLook kNumber{.size = 56, .isBold = true, .color = kPost, .outline = kDeep, .outlineWidth = 0.09f,
                           .horizontal = HorizontalAlign::Center};

Figure StarterOf(const std::string& picture)
{
    constexpr Area kCanvas{0, 0, 120, 200};
    return {picture, {kCanvas.width, kCanvas.height},
            [=](Painter& painter) { painter.Picture(kCanvas, Sprite(picture)); }};
}
const Figure kStarter = StarterOf("course/starter"), kStarterOff = StarterOf("course/starter_off");

Figure NumberOf(int gate)
{
    const std::string number = std::to_string(gate);
    return {"gate" + number, kDoor, [=](Painter& painter) { painter.Text({0, 0, kDoor.x, kDoor.y}, number, kNumber); }};
}
}

StartGate::Door StartGate::DoorOf(const Course& course, int number) const
{
    // Door 1 reaches from -0.755 to 0.755 metres, so its middle lies on 0; door 2 begins at 0.755.
    const float inside = (static_cast<float>(number) - 1.5f) * kWidth;
    // Both posts are looked up on the course, so the outer post of one door is the inner post of
    // the next, in a bend as well.
    const Vector3 foot = course.At({kAhead, inside}), outward = course.At({kAhead, inside + kWidth}) - foot;
    const Vector3 ahead = glm::normalize(course.At({kAhead + 1, inside}) - foot);
    // A quarter turn at most: at 0 `up` is vertical, at 1 it points along the track, and at 0.5 it
    // goes about 0.74 metres up and as far ahead.
    const float angle = open * std::numbers::pi_v<float> / 2;
    return {foot, outward, (Vector3(0, std::cos(angle), 0) + ahead * std::sin(angle)) * kHeight};
}

void StartGate::Paint(View& view) const
{
    const auto course = Course::Find();
    if (!course || !course->HasBlocks()) return;
    // There is no door 13, but its inner post is the outer post of door 12, and so the end of the
    // gate.
    const Vector3 first = DoorOf(*course, 1).foot, last = DoorOf(*course, kDoors + 1).foot;
    const Vector3 shadow = course->At({kAhead + 1.5f, 0}) - course->At({kAhead, 0});
    view.Lay({first, last, last + shadow, first + shadow}, kShadow);
    // The starter stands at the far end of the gate, where he hides no slug.
    const bool isOutside = view.FromCamera(last).z > view.FromCamera(first).z;
    // Outside he stands at 18.72 metres, past the last post at 17.365; inside at -1.51, past the
    // first post at -0.755.
    const Vector3 starter = course->At({kAhead + 2, isOutside ? kDoors * kWidth + 0.6f : -kWidth});
    view.Stand(starter, 3.2f, open == 0 ? kStarter : kStarterOff);
    for (int number = 1; number <= kDoors; ++number) {
        const Door door = DoorOf(*course, number);
        if (!view.Sees(door.foot, door.foot + door.outward)) continue;
        // The nearer post gives the distance of the whole door.
        const float distance = std::min(view.FromCamera(door.foot).z, view.FromCamera(door.foot + door.outward).z);
        // `door` and `number` are copied into the lambda, so it does not depend on this pass of
        // the loop; `view` is a reference.
        view.Stand(distance, [=, this, &view] { PaintDoor(view, door, number); });
    }
}

void StartGate::PaintDoor(View& view, const Door& door, int number) const
{
    // Places on a door are parts of it: x from the inner post to the outer one, y from the foot to
    // the upper edge. Through `door.up` all that is painted this way folds down with the door.
    const auto at = [&](Vector2 place) { return door.foot + door.outward * place.x + door.up * place.y; };
    const auto board = [&](Vector2 low, Vector2 high, Color color) {
        view.Lay({at(low), at({high.x, low.y}), at(high), at({low.x, high.y})}, color);
    };
    const auto player = GameRacerModel::Get()->FindPlayer();
    const bool isPlayers = player && player->Id() == number;
    const Color gate = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(number));
    // The second board covers the first except for what the margins leave. The player's door keeps
    // a cream frame of 0.07 at the sides and the top; on the others only the lowest tenth shows
    // the darker colour.
    const float edge = isPlayers ? 0.07f : 0;
    board({0.04f, 0}, {0.96f, 0.94f}, isPlayers ? kCream : gate.Mixed(kDeep, 0.25f));
    board({0.04f + edge, 0.1f}, {0.96f - edge, 0.94f - edge}, gate);

    // The number hangs only on a fully closed door: with the slightest opening it is gone.
    if (open == 0) view.Hang(at({0.02f, 0.06f}), at({0.98f, 0.06f}), kHeight * 0.86f, NumberOf(number));

    const Vector3 aside = view.Right() * 0.07f, top = door.up * 1.1f;
    // Each door paints both of its posts, so a post between two visible doors is painted twice.
    // Their width follows the view, their height `door.up`, so they tilt with the doors.
    for (const Vector3 foot : {door.foot, door.foot + door.outward}) {
        view.Lay({foot - aside, foot + aside, foot + aside + top, foot - aside + top}, kPost);
        view.Lay({foot + aside * 0.3f, foot + aside, foot + aside + top, foot + aside * 0.3f + top}, kPostShade);
    }
}
