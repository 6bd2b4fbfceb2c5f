/*
 * Turns the blocks of the course into a row of places along the inside rail, and paints the
 * surroundings from that row. OnCreate prepares the pictures and has LayOut fill _places in order
 * of run. Paint then picks the stretch around the filmed racer and hands it to the painting steps,
 * the ground before the things that stand on it. A point beside the track is a place's rail plus
 * some metres of its outward vector. The index of a place in _places decides what stands or lies
 * there, so the scenery keeps still while the stretch moves along.
 */
#include "race/course/Course.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <numbers>

#include "data/CourseShapeModel.h"
#include "data/UserModel.h"
#include "engine/App.h"
#include "race/course/Rain.h"
#include "race/sim/GameRacerModel.h"
#include "race/sim/RaceGameLogic.h"
#include "store/master/MasterRacecoursePlaceModel.h"

namespace {
const ComponentType<Course> kType;

constexpr float kPi = std::numbers::pi_v<float>;
constexpr Vector3 kUp{0, 1, 0};
constexpr Color kWhite = Color::Rgb(0xffffff), kShade = Color::Rgb(0xc3d0d2), kWater = Color::Rgb(0x9ad3e6);
constexpr Color kPuddle = Color::Rgb(0xa9d3e0), kShore = Color::Rgb(0x7fb0ae), kShine = Color::Rgb(0xd3ecf2);

// Metres along the course. Courses cross themselves, so only the part around the filmed racer is painted.
constexpr float kBeforeStart = 120, kBehindGoal = 240, kBehindRacer = 250, kBeforeRacer = 450;
constexpr float kInsideRail = 2.3f;  // inside the first lane: flat racers would poke through the rail in a bend
// The crowd begins 2.6 m behind the outer rail and the path ends 1.6 m behind it, which leaves 1 m
// between them.
constexpr float kOuterRail = kInsideRail + RaceGameLogic::COURSE_WIDTH + 0.1f, kPath = 1.6f, kCrowd = kOuterRail + 2.6f;
// The stand grows towards the goal. Metres before the goal at which each terrace begins, the lowest first.
constexpr float kTerraces[] = {200, 150, 100}, kStandEnds = 90;
constexpr float kTerraceDeep = 4.2f, kTerraceHigh = 2, kParapet = 0.5f;
constexpr float kBand = 12, kBandDegrees = 6;
constexpr std::size_t kPartsOfBand = 3;
constexpr float kCheersAhead = 20;  // metres ahead of the leader
constexpr float kMetre = 40;  // units per metre in the picture of the arch

Figure PictureOf(const Sprite& sprite, Vector2 canvas)
{
    return {sprite.Path(), canvas, [=](Painter& painter) { painter.Picture({0, 0, canvas.x, canvas.y}, sprite); }};
}

// Leaves are red and golden in autumn only.
Sprite InSeason(const Sprite& tree)
{
    const auto owner = UserModel::Player();
    const bool isColoured = tree.Name() == "tree_red" || tree.Name() == "tree_gold";
    // Without an owner the season is unknown and the tree stays as it was given.
    return isColoured && owner && !owner->IsAutumn() ? Sprite("course/tree") : tree;
}

// A vertical strip of a wide picture. `piece` is where it begins and how wide it is; all sizes are in metres.
Figure PieceOf(const Sprite& sprite, Vector2 piece, Vector2 whole)
{
    // The start is part of the name, so that the pieces of one picture have different names.
    return {sprite.Path() + std::to_string(piece.x), Vector2(piece.y, whole.y) * kMetre, [=](Painter& painter) {
                // The whole picture is drawn at full size but shifted left: for a piece that
                // begins at 3 m, by 120 units. The canvas is only as wide as the piece.
                painter.Picture({-piece.x * kMetre, 0, whole.x * kMetre, whole.y * kMetre}, sprite);
            }};
}
}

Handle<Course> Course::Find() { return App::Current().stage().FindComponent<Course>(); }

void Course::OnCreate()
{
    const auto place = MasterRacecoursePlaceModel::Get()->FindById(placeId);
    // A place that is not found counts as anticlockwise.
    _isClockwise = place && place->IsClockwise();

    const auto backdrop = Host()->GetOrAdd<Backdrop>();
    backdrop->picture = sky;
    backdrop->air = air;
    backdrop->weather = ExRacecourseWeatherEnum::Veil(weather);
    if (weather == RacecourseWeatherEnum::Rainy) Host()->GetOrAdd<Rain>();

    _crowd = Crowd(crowd, weather == RacecourseWeatherEnum::Rainy);
    for (const Sprite& tree : trees) _trees.push_back(PictureOf(InSeason(tree), {240, 320}));
    _horizon = PictureOf(horizon, {800, 160});
    _landmark = PictureOf(landmark, {400, 400});
    _cloud = PictureOf(Sprite("course/cloud"), {200, 80});
    _bush = PictureOf(Sprite("course/bush"), {120, 60});
    _flowers = PictureOf(Sprite("course/flowers"), {80, 60});
    _goalPost = PictureOf(Sprite("course/goal"), {150, 600});

    // TotalLength is where a block ends, counted from the start line, so it is also where the next
    // one begins. The blocks must come in running order, because PlacesIn searches _places by run.
    // The first block is stretched back to 120 m before the start.
    float from = -kBeforeStart;
    for (const auto& block : CourseShapeModel::Get()->FindAll()) {
        LayOut(*block, from);
        from = block->TotalLength();
    }
}

void Course::LayOut(const CourseShapeEntity& block, float from)
{
    const float to = block.TotalLength() + (block.IsLastStraight() ? kBehindGoal : 0);
    // A band on a straight is about 12 m long. In a bend, Length serves as the radius and a band
    // spans about 6°: with a Length of 100 that is 100 * 6 * pi / 180, or 10.5 m.
    const float band = block.IsStraight() ? kBand : block.Length() * kBandDegrees * kPi / 180;
    // Rounds to whole bands, at least one, and adapts their length to the block. A straight from
    // -120 to 200 gives 320 / 12 = 26.7, so 27 bands and 81 places, 3.95 m apart.
    const std::size_t parts = kPartsOfBand * std::max(1L, std::lround((to - from) / band));
    const std::size_t bandsBefore = _places.size() / kPartsOfBand;
    for (std::size_t i = 0; i < parts; ++i) {
        // The end of the block gets no place here. The next block begins with it, so no run occurs
        // twice.
        const float run = from + (to - from) * static_cast<float>(i) / static_cast<float>(parts);
        _places.push_back(PlaceIn(block, run));
        // Counting on from the earlier blocks keeps light and dark alternating across the joint.
        // This works because each block adds a multiple of kPartsOfBand places.
        _places.back().isBand = (bandsBefore + i / kPartsOfBand) % 2 == 1;
    }
    // The goal is at the real end of the last straight, not at the end of the 240 m added behind
    // it.
    if (block.IsLastStraight()) _goal = PlaceIn(block, block.TotalLength());
}

Course::Place Course::PlaceIn(const CourseShapeEntity& block, float run) const
{
    // The outward vector is the step between two points one metre apart across the track. The rail
    // lies 2.3 m inward of the line where At has y = 0, so offsets from a place and the y of At
    // differ by that much.
    const Vector3 line = RaceGameLogic::ToGlobalPosition({run, 0}, block, _isClockwise);
    const Vector3 outward = RaceGameLogic::ToGlobalPosition({run, 1}, block, _isClockwise) - line;
    return {run, line - outward * kInsideRail, outward};
}

Vector3 Course::At(Vector2 position) const
{
    const auto blocks = CourseShapeModel::Get()->FindAll();
    // Takes the first block that ends after this run; a run equal to a block's end belongs to the
    // next block. Runs before the start use the first block and runs behind the goal the last
    // straight, so the course needs a last straight for the search to succeed there.
    const auto block = std::ranges::find_if(blocks, [&](const auto& each) {
        return position.x < each->TotalLength() || each->IsLastStraight();
    });
    return RaceGameLogic::ToGlobalPosition(position, **block, _isClockwise);
}

// The places around the racer nearest to this camera, or around the start line while there are no racers.
Course::Places Course::PlacesIn(const View& view) const
{
    const auto field = GameRacerModel::Get()->FindAll();
    const auto nearest = std::ranges::min_element(field, {}, [&](const Row<GameRacerEntity>& racer) {
        return glm::distance(At(racer->presentPosition), view.Eye());
    });
    const float run = nearest == field.end() ? 0 : (*nearest)->presentPosition.x;
    // For a racer at 1000 m this gives the places from 750 m to just before 1450 m, cut off where
    // the course ends. The result points into _places, which lets the painting steps work out a
    // place's index from its address.
    const auto first = std::ranges::lower_bound(_places, run - kBehindRacer, {}, &Place::run);
    const auto last = std::ranges::lower_bound(_places, run + kBeforeRacer, {}, &Place::run);
    return {first, last};
}

void Course::Paint(View& view) const
{
    _crowd.Prepare(view.painter);
    // With a lake, everything is water at first and PaintLand then lays the land over it. Without
    // one, the land's colour fills the ground at once.
    view.LayGround(shore == 0 ? around : kWater);
    PaintHorizon(view);
    if (shore != 0) PaintLand(view);
    const Places places = PlacesIn(view);
    // The steps below paint from one place to the next and read the front and the back, so they
    // need at least two places.
    if (places.size() < 2) return;
    PaintGround(view, places);
    if (weather == RacecourseWeatherEnum::Rainy) PaintPuddles(view, places);
    PaintThings(view, places);
    // The goal post stands on the side of the track away from the camera: outside the outer rail
    // if the camera is in the inner half or further in, otherwise inside the inside rail.
    const bool isInside = glm::dot(view.Eye() - _goal.rail, _goal.outward) < kOuterRail / 2;
    const float behindAll = isInside ? kOuterRail + 0.7f : -0.7f;
    view.Stand(_goal.rail + _goal.outward * behindAll, 6, _goalPost);
    PaintRail(view, places, 0);
    PaintRail(view, places, kOuterRail);
    // The arch is near the start, so it is painted only while the stretch reaches back over the
    // start line. With the racer at 200 m the stretch begins near -50 m; at 260 m it begins behind
    // the line and the arch is left out.
    if (places.front().run < 0) PaintArch(view);
}

// Uses all places, not only those near the camera: the lake begins behind the whole course.
void Course::PaintLand(View& view) const
{
    std::vector<Vector3> edge;
    for (const Place& place : _places) edge.push_back(place.rail + place.outward * (kOuterRail + shore));
    view.Lay(edge, around);
    // Streaks of light on the water, each three places long. The remainder scatters them: i = 0
    // lies 12 m from the shore, i = 7 lies 12 + 9 * 7 = 75 m and i = 14 lies 39 m. The limit keeps
    // edge[i + 3] in range.
    for (std::size_t i = 0; i + 3 < _places.size(); i += 7) {
        const Place& place = _places[i];
        const Vector3 from = edge[i] + place.outward * (12 + 9 * static_cast<float>(i % 11)), wide = place.outward * 0.6f;
        const Vector3 to = from + edge[i + 3] - edge[i];
        view.Lay({from, to, to + wide, from + wide}, kShine);
    }
}

void Course::PaintGround(View& view, Places places) const
{
    // The outline runs out along one side and back along the other.
    const auto lay = [&](Places stretch, float from, float to, Color color) {
        std::vector<Vector3> corners;
        for (const Place& place : stretch) corners.push_back(place.rail + place.outward * from);
        for (std::size_t i = stretch.size(); i-- > 0;) corners.push_back(stretch[i].rail + stretch[i].outward * to);
        view.Lay(corners, color);
    };
    // The order matters, as each layer covers the one before. The path is 1.6 m wider than the
    // turf on both sides and stays visible only there.
    lay(places, -kPath, kOuterRail + kPath, path);
    lay(places, 0, kOuterRail, turf);
    for (std::size_t first = 0; first < places.size(); ++first) {
        if (!places[first].isBand) continue;
        std::size_t end = first;
        while (end < places.size() && places[end].isBand) ++end;
        // A band also needs the first place after it, because the ground it covers reaches up to
        // there. Places at 0, 4 and 8 m make a band that ends at 12 m. At the end of the stretch
        // there may be no such place, hence the minimum.
        lay(places.subspan(first, std::min(end + 1, places.size()) - first), 0, kOuterRail, band);
        first = end;
    }

    if (_goal.run > places.back().run) return;
    // The cross product points along the track, so the goal line is 0.25 m thick on either side of
    // the goal.
    const Vector3 wide = glm::cross(_goal.outward, kUp) * 0.25f, end = _goal.rail + _goal.outward * kOuterRail;
    view.Lay({_goal.rail - wide, end - wide, end + wide, _goal.rail + wide}, kWhite);
}

void Course::PaintPuddles(View& view, Places places) const
{
    for (const Place& place : places) {
        const auto number = static_cast<std::size_t>(&place - _places.data());
        if (number % 5 != 0) continue;
        const Vector3 along = glm::cross(place.outward, kUp);
        // Puddles at the numbers 0, 5 and 10 lie 3, 4 and 5 m from the rail. The distance grows to
        // 19 m at number 80 and starts again at 3 m with number 85.
        const Vector3 middle = place.rail + place.outward * (3 + static_cast<float>(number * 7 % 17));
        view.LayOval(middle, along, {4.4f, 1.7f}, kShore);
        view.LayOval(middle, along, {4.1f, 1.5f}, kPuddle);
        view.LayOval(middle - along * 0.4f, along, {2.4f, 0.6f}, kShine);
    }
}

// The same picture of hills all around, each copy 30° wide.
void Course::PaintHorizon(View& view) const
{
    constexpr int kParts = 12;
    const auto toward = [&](float part, float high) {
        const float angle = 2 * kPi * part / kParts;
        // The point moves with the eye, so the hills depend on where the camera looks and not on
        // where it is.
        return view.FromCamera(view.Eye() + Vector3(std::cos(angle), high, std::sin(angle)));
    };
    view.painter.BeginVeil(view.Veil(0));
    for (int part = 0; part < kParts; ++part) {
        const auto index = static_cast<float>(part);
        const Vector3 from = toward(index + 1, 0), to = toward(index, 0);
        // Parts beside or behind the camera are skipped before OnScreen, as they have no usable
        // place on the screen.
        if (from.z < 0.05f || to.z < 0.05f) continue;
        const Vector2 left = view.OnScreen(from), right = view.OnScreen(to);
        // One unit of extra width lets neighbouring copies overlap, so that no gap shows between
        // them.
        const float width = right.x - left.x + 1, height = view.Unit(1) * 0.085f;
        view.painter.Moving({left.x, left.y - height, width, height}, _horizon);
        if (weather == RacecourseWeatherEnum::Rainy) continue;

        const float size = static_cast<float>(90 + 25 * (part % 3));
        const Vector3 seen = toward(index + 0.3f, 0.14f + 0.05f * static_cast<float>(part * 3 % 4));
        if (seen.z < 0.3f) continue;
        const Vector2 cloud = view.OnScreen(seen);
        view.painter.Moving({cloud.x - size / 2, cloud.y - size * 0.2f, size, size * 0.4f}, _cloud);
    }
    view.painter.End();

    const float angle = landmarkDegrees * kPi / 180;
    const Vector3 eye = view.Eye();
    // Always 400 m from the eye in the same direction, so the camera never comes closer to it.
    view.Stand({eye.x + 400 * std::cos(angle), 0, eye.z + 400 * std::sin(angle)}, 80, _landmark);
}

void Course::PaintThings(View& view, Places places) const
{
    // When nobody cheers the limit is the first place's run. As no place lies before it, the
    // comparison below is false for all of them. Cheering needs a racer in the field, whose
    // position is read here.
    const float cheersUntil =
        isCheering ? GameRacerModel::Get()->FindFirstRacer()->presentPosition.x + kCheersAhead : -kBeforeStart;
    for (std::size_t i = 0; i + 1 < places.size(); ++i) {
        const Place& place = places[i];
        const auto number = static_cast<std::size_t>(&place - _places.data());  // stable while `places` moves along
        const auto stand = [&](float outward, float height, const Figure& figure) {
            view.Stand(place.rail + place.outward * outward, height, figure);
        };
        // A number from 0 to 10 that looks random but belongs to the place: 1 gives 4, 2 gives 8
        // and 3 gives 1. It varies distances and sizes, and makes the front of the cheering uneven
        // by up to 10 m.
        const auto any = static_cast<float>(number * 37 % 11);
        const Crowd::Section crowd{place.rail + place.outward * kCrowd, places[i + 1].rail - place.rail, place.outward,
                                   number, place.run < cheersUntil - any};
        _crowd.Paint(view, crowd);
        PaintStand(view, place.run, crowd);
        // Only even numbers get a tree behind the crowd. Halving the number first lets them go
        // through all the pictures, where a list of two would otherwise show only its first. The
        // list must not be empty.
        const Figure& tree = _trees[number / 2 % _trees.size()];
        if (number % 2 == 0) stand(kCrowd + 16 + any * 0.2f, 6.8f, tree);
        // Negative distances lie inside the course, here from 34 to 74 m away from the rail.
        if (number % 5 == 0) stand(-34 - 4 * any, 7 + any * 0.2f, tree);
        if (number % 2 == 0) stand(-12 - 2 * any, 0.8f, _flowers);
        if (number % 7 == 3) stand(-15 - 2 * any, 1.6f, _bush);
    }
}

// Each terrace holds a crowd behind a wall that hides its feet.
void Course::PaintStand(View& view, float run, Crowd::Section section) const
{
    if (run > _goal.run + kStandEnds) return;
    for (const float begin : kTerraces) {
        // The terraces are sorted by where they begin, so the first that has not begun ends the
        // search. With the goal at 2000 m, a place at 1870 m has the terraces from 1800 and 1850 m
        // but not the one from 1900 m.
        if (run < _goal.run - begin) return;
        // The section is a copy that moves on with each terrace: the third is 12.6 m further out
        // and 6 m up. The changed number gives each terrace its own choice of picture and moment
        // to jump.
        section.place += section.outward * kTerraceDeep + kUp * kTerraceHigh;
        section.number += 5;
        _crowd.PaintGroup(view, section);
        // The wall is half a metre nearer to the track than its crowd. It reaches from the parapet
        // down to the level of the terrace below.
        const Vector3 from = section.place - section.outward * 0.5f, to = from + section.along;
        view.Stand(view.FromCamera((from + to) / 2.0f).z, [=, this, &view] {
            const Vector3 high = kUp * kParapet, low = kUp * -kTerraceHigh;
            view.Lay({from + high, to + high, to + low, from + low}, path);
        });
    }
}

void Course::PaintRail(View& view, Places places, float side) const
{
    constexpr float kHeight = 1.05f, kThick = 0.15f, kPost = 0.09f, kGate = 22;
    constexpr float kFar = 500, kPostsTo = 120, kShadesTo = 40;  // metres from the camera
    constexpr float kBeside = 5;  // shifts the inside rail's depth so far that the rail never cuts through a slug
    for (std::size_t i = 0; i + 1 < places.size(); ++i) {
        const Vector3 a = places[i].rail + places[i].outward * side;
        const Vector3 b = places[i + 1].rail + places[i + 1].outward * side;
        const float distance = std::min(view.FromCamera(a).z, view.FromCamera(b).z);
        const bool isAtGate = side == 0 && places[i].run > -kGate && places[i].run < kGate;  // nothing hides the start
        if (isAtGate || distance > kFar || !view.Sees(a, b)) continue;
        // The inside rail is painted wholly in front of the slugs or wholly behind them.
        const bool isBeforeSlugs = glm::dot(view.Eye() - a, places[i].outward) < 0;
        // The corners are captured by value, so the function does not depend on variables of this
        // pass through the loop.
        view.Stand(side != 0 ? distance : isBeforeSlugs ? distance - kBeside : distance + kBeside, [=, &view] {
            const Vector3 high = kUp * kHeight, low = kUp * (kHeight - kThick), under = low - kUp * 0.05f;
            if (distance < kPostsTo) {
                // The posts are spread along the camera's right, so they show their full width
                // from every direction. The shade covers the left 40% of a post.
                const Vector3 left = a - view.Right() * kPost, right = a + view.Right() * kPost, inner = glm::mix(left, right, 0.4f);
                view.Lay({left, right, right + high, left + high}, kWhite);
                if (distance < kShadesTo) view.Lay({left, inner, inner + low, left + low}, kShade);
            }
            view.Lay({a + high, b + high, b + low, a + low}, kWhite);
            if (distance < kPostsTo) view.Lay({a + low, b + low, b + under, a + under}, kShade);
        });
    }
}

// The arch stands behind the gate. It is painted in pieces, so that each slug is in front of or behind a whole piece.
void Course::PaintArch(View& view) const
{
    constexpr float kBack = -3.6f, kPiece = 3, kSeam = 0.1f, kMiddle = 11;
    const Vector2 whole = arch.Size() / kMetre;
    // Centres the arch 11 m out. A picture 30 m wide reaches from -4 to 26 m and is cut into ten
    // pieces.
    const float start = kMiddle - whole.x / 2, end = kMiddle + whole.x / 2;
    const Vector3 line = At({kBack, 0}), outward = At({kBack, 1}) - line;
    const bool isMirrored = glm::dot(outward, view.Right()) < 0;  // its text reads correctly from both sides
    for (float at = start; at < end; at += kPiece) {
        const Vector3 from = line + outward * (at - kSeam), to = line + outward * (at + kPiece + kSeam);
        if (!view.Sees(from, to)) continue;
        // Seen from the other side, the strips are taken from the opposite end of the picture. In
        // a 30 m arch the piece at -4 m then begins at 26 + 4 - 3 = 27 m, less the seam, instead
        // of at 0. The seam makes neighbours overlap by 0.2 m.
        const float seen = (isMirrored ? end - at - kPiece : at - start) - kSeam;
        view.Stand(view.FromCamera((from + to) / 2.0f).z, [=, this, &view] {
            view.Hang(from, to, whole.y, PieceOf(arch, {seen, kPiece + 2 * kSeam}, whole));
        });
    }
}
