/*
 * Turns a course into a row of places once and paints it from above as often as needed. LayOut
 * samples the track and keeps the places with their middle and extent; until it has run, no way is
 * painted. OnMap fits them into the area of the moment. CourseWay::Paint hands the way to the
 * painter as a named picture, and CourseMap adds the racers on top, through the same PlaceAt and
 * OnMap, so that they keep to the way.
 */
#include "race/presentation/CourseMap.h"

#include <glm/common.hpp>
#include <ranges>

#include "data/CourseShapeModel.h"
#include "data/UserHoldRaceModel.h"
#include "framework/enums/ZekkenColorEnum.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceGameLogic.h"
#include "race/sim/RaceUtils.h"
#include "store/master/MasterRaceCardEntity.h"
#include "store/master/MasterRacecoursePlaceModel.h"

namespace {
const ComponentType<CourseWay> kWayType;
const ComponentType<CourseMap> kType;

constexpr float kStep = 6;         // metres from one drop of the trail to the next
constexpr float kFromRail = 7;     // metres: the middle of the field
constexpr Color kSlime = Color::Rgb(0x86c8ae), kWay = Color::Rgb(0xf2fbf7), kGoal = Color::Rgb(0xd03f3d),
                kLine = Color::Rgb(0x3f2a0b), kHalo = Color::Rgb(0xfbea8b);
constexpr TextLook kGoalText{.size = 16, .isBold = true, .color = Color::Rgb(0xfffaea), .outline = kLine, .outlineWidth = 0.12f,
                             .horizontal = HorizontalAlign::Center, .smallest = 16};
constexpr float kMargin = 48;  // around the map, for what reaches over its edges
constexpr float kWordMargin = 10;  // least distance of the label's middle from the sides

void PaintDrop(Painter& painter, Vector2 place, float radius, Color face, Color edge = {}, float edgeWidth = 0)
{
    painter.Box({place.x - radius, place.y - radius, 2 * radius, 2 * radius},
                {.shape = BoxShape::Ellipse, .face = face, .edge = edge, .edgeWidth = edgeWidth});
}
}

// `position` is the distance along the track and the offset across it. The model must have a block
// for that distance, as the block turns it into a place in the world, of which the height is
// dropped.
Vector2 CourseWay::PlaceAt(Vector2 position) const
{
    const auto block = CourseShapeModel::Get()->FindByBlockId(RaceUtils::GetCurrentBlock(position.x));
    const Vector3 place = RaceGameLogic::ToGlobalPosition(position, *block, _isClockwise);
    return {place.x, place.z};
}

void CourseWay::LayOut(const MasterRaceCardEntity& card)
{
    _isClockwise = card.RacecoursePlaceEntity()->IsClockwise();
    // PaintWay is virtual, so the racecourse alone would not tell two pictures apart: the name
    // from Info() goes in front.
    _picture = std::string(Info().name) + " " + std::to_string(card.RacecourseId());
    _course.clear();
    const float goal = GameDataManager::Instance()->_goalPosition;
    for (float distance = 0; distance < goal; distance += kStep) _course.push_back(PlaceAt({distance, kFromRail}));
    // The steps seldom hit the goal: at 1000 metres the last one is 996. Adding it here makes the
    // way end there, and PaintWay relies on the last place being the goal.
    _course.push_back(PlaceAt({goal, kFromRail}));

    Vector2 lowest = _course[0], highest = _course[0];
    for (const Vector2 place : _course) {
        lowest = glm::min(lowest, place);
        highest = glm::max(highest, place);
    }
    _middle = (lowest + highest) * 0.5f;
    _size = highest - lowest;
}

Vector2 CourseWay::OnMap(Vector2 place, const Area& area) const
{
    // The smaller ratio keeps the proportions: 600 by 200 metres in an area of 300 by 200 gives
    // 0.5, not 1. The lower bound of 1 avoids a division by zero when the course has no extent in
    // one direction.
    const float scale = std::min(area.width / std::max(_size.x, 1.0f), area.height / std::max(_size.y, 1.0f));
    const Vector2 fromMiddle = (place - _middle) * scale;
    // Canvas y grows downwards, hence the minus: a larger z in the world is higher on the map.
    return {area.x + area.width / 2 + fromMiddle.x, area.y + area.height / 2 - fromMiddle.y};
}

void CourseWay::PaintWay(Painter& painter, const Area& area) const
{
    // All wide drops come before all narrow ones. In a single pass, the rim of each drop would
    // cover the way of the one before it.
    for (const Vector2 place : _course) PaintDrop(painter, OnMap(place, area), 8.5f, kSlime);
    for (const Vector2 place : _course) PaintDrop(painter, OnMap(place, area), 6, kWay);
    const Vector2 goal = OnMap(_course.back(), area);
    painter.Fill({goal.x - 2, goal.y - 11, 4, 22}, kGoal);
    // Only the label is held back, not the red line: in an area from 0 to 300, a goal at 296 gets
    // its label around 290. The area must be at least 20 wide, or the bounds of the clamp would
    // cross.
    const float middle = std::clamp(goal.x, area.x + kWordMargin, area.x + area.width - kWordMargin);
    painter.Text({middle - 30, goal.y + 11, 60, 20}, "ゴール", kGoalText);
}

void CourseWay::Paint(Painter& painter, const Area& area) const
{
    if (_course.empty()) return;
    const Area whole{area.x - kMargin, area.y - kMargin, area.width + 2 * kMargin, area.height + 2 * kMargin};
    // The picture has a canvas of its own that begins at 0, so the way starts at the margin there.
    // That puts it exactly on `area`, where OnMap places the racers.
    painter.Moving(whole, {_picture, {whole.width, whole.height}, [=, this](Painter& own) {
        PaintWay(own, {kMargin, kMargin, area.width, area.height});
    }});
}

void CourseMap::OnStart()
{
    LayOut(*UserHoldRaceModel::Get()->First()->MasterRaceCard());
}

void CourseMap::Paint(Painter& painter, const Area& area) const
{
    CourseWay::Paint(painter, area);

    // The leader lies on top.
    const auto field = GameRacerModel::Get()->OrderByPositionX();
    for (const auto& racer : std::views::reverse(field)) {
        const Vector2 place = OnMap(PlaceAt(racer->presentPosition), area);
        // The halo goes first and is wider, 11 against 7.5, so it stays visible as a ring around
        // the player's drop.
        if (racer->IsPlayer()) PaintDrop(painter, place, 11, kHalo);
        const Color gate = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(racer->Id()));
        PaintDrop(painter, place, 7.5f, gate, kLine, 2);
    }
}
