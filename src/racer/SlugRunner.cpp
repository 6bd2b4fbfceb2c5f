/*
 * Draws a racing slug in a world from flat figures. OnLate smooths its lean and weariness and
 * records where it has been. Paint has Dress renew the figures for both directions if the look
 * changed, prepares them, lays trail and shadow on the ground and leaves the rest to PaintParts,
 * which puts halo, body, rider and eyes over each other. The figures hold only the look; place,
 * size and lean are given anew with each drawing.
 */
#include "racer/SlugRunner.h"

#include <algorithm>
#include <cmath>
#include <glm/common.hpp>
#include <glm/geometric.hpp>
#include <glm/trigonometric.hpp>

#include "engine/Damping.h"
#include "engine/Time.h"
#include "engine/draw/View.h"
#include "racer/SlugColors.h"
#include "racer/SlugLayers.h"
#include "racer/SlugMotion.h"

namespace {
const ComponentType<SlugRunner> kRunner;
const ComponentType<Jockey> kJockey;

constexpr Area kCanvas = SlugLayers::kCanvas;
constexpr Vector2 kGround = SlugLayers::kGround, kStalks = SlugLayers::kStalks;
constexpr float kBodyLength = 300;  // on the canvas
constexpr Color kShadow = Color::Rgb(0x3f2a0b).WithAlpha(0.18f), kSlime = Color::Rgb(0xffffff).WithAlpha(0.35f);
constexpr Vector2 kSaddle{126, 150};
constexpr float kShortest = 0.6f, kNarrowest = 0.85f;  // least width of the body and of its eyes, seen from the front
constexpr float kBob = 80;                             // of the rider, as the slug stretches
constexpr float kTrailStep = 1.2f, kJump = 8, kTrailWidth = 1.1f;  // in metres
constexpr std::size_t kTrailSteps = 10;
constexpr float kLeanSeconds = 0.5f;
constexpr float kSinks = 0.1f;   // when it is weary, in parts of its height
constexpr float kHalo = 8;       // width on the canvas

// Painted over the slug's own mouth.
Figure Panting(bool looksLeft)
{
    return {looksLeft ? "panting left" : "panting", {kCanvas.width, kCanvas.height},
            [=](Painter& painter) { painter.Picture(kCanvas, Sprite("slug/panting"), {}, looksLeft); }};
}

// Drops fly off its head, and are left behind.
void PaintSweat(Painter& painter, Vector2 head, float unit)
{
    constexpr float kSeconds = 0.7f, kSize = 38;
    const auto drop = [](Painter& one) { one.Picture({0, 0, 48, 48}, Sprite("moods/Sweat")); };
    for (const double begin : {0.0, 0.33, 0.67}) {
        const float age = static_cast<float>(std::fmod(Time::Now() / kSeconds + begin, 1));
        const float size = kSize * (1 - age / 2) * std::abs(unit);
        // `unit` is negative for a slug that looks left, which turns the flight around; heights
        // and sizes take its absolute value. A drop goes from 45 to 120 units behind the head.
        const Vector2 place = head - Vector2((45 + 75 * age) * unit, (10 + 45 * std::sin(3 * age)) * std::abs(unit));
        painter.Moving({place.x - size / 2, place.y - size / 2, size, size}, {"sweat", {48, 48}, drop});
    }
}

// A lean is counted as the way aside for each unit of height, so that leans can be added up: 7
// degrees make about 0.12.
float SlopeOf(float degrees) { return std::tan(glm::radians(degrees)); }
}

SlugRunner::SlugRunner()
{
    length = 4;
    nose = 2;
    closeUp = 1;
    weariness = 0;
    halo = {0, 0, 0, 0};
}

Vector3 SlugRunner::Ahead() const
{
    const Vector3 right = Host()->Right();
    // Flat on the ground, so a slope does not shorten it. The right side must not point straight
    // up or down, or nothing is left to normalize.
    return glm::normalize(Vector3(-right.x, 0, -right.z));
}

void SlugRunner::OnLate()
{
    // GapLeft is the share of the old value that stays, so both follow their targets by and by.
    _up = glm::mix(Host()->Up(), _up, GapLeft(kLeanSeconds));
    _weariness = glm::mix(weariness, _weariness, GapLeft(kLeanSeconds));
    const Vector3 place = Host()->WorldPosition();
    const float way = _trail.empty() ? kJump : glm::distance(_trail.front(), place);
    if (way < kTrailStep) return;
    // So far in one go is a jump: starting anew avoids a stripe of slime across it. An empty trail
    // counts as one too, which records the first place.
    if (way >= kJump) _trail.clear();
    _trail.push_front(place);
    if (_trail.size() > kTrailSteps) _trail.pop_back();
}

void SlugRunner::Paint(View& view) const
{
    Dress();
    // Comes before the test of sight, so the figures are prepared even while the slug is out of
    // view. Halos that were not made have no `paint` and are passed over.
    for (const Parts* parts : {&_right, &_left, &_rightHalo, &_leftHalo})
        for (const Figure* figure : {&parts->body, &parts->eyes, &parts->closedEyes, &parts->wearyEyes, &parts->rider})
            if (figure->paint) view.painter.Prepare(*figure, closeUp);

    // The middle of the body: a length of 4 and a nose of 2 leave it at the object, a nose of 3
    // puts it 1 metre ahead.
    const Vector3 place = Host()->WorldPosition() + Ahead() * (nose - length / 2), seen = view.FromCamera(place);
    if (seen.z < length || !view.Sees(place - view.Right() * length, place + view.Right() * length)) return;
    PaintTrail(view);
    view.LayOval(place, Ahead(), {length, length * 0.28f}, kShadow);
    view.Stand(seen.z, [=, this, &view] {
        if (seen.z >= view.nearest) PaintParts(view, seen);
    });
}

// Renews the parts only if the slug's look has changed.
void SlugRunner::Dress() const
{
    Skeleton& skeleton = *Host()->Get<Skeleton>();
    const std::string look = SlugLayers::LookOf(skeleton);
    if (look == _look) return;

    _look = look;
    const auto skin = skeleton.FindSlot(std::string(NameOf(SkeletonSlotsEnum::Namekuji_Body)));
    const std::string colors = SlugColors(skin->color);
    for (const bool looksLeft : {false, true}) {
        const auto part = [&](const char* name, auto paint) {
            // The key names look, part and direction, so that both directions have their own. The
            // closure reads the skeleton when it paints, so the skeleton must still be there then.
            return Figure{look + name + (looksLeft ? " left" : ""), {kCanvas.width, kCanvas.height},
                          [=, &skeleton](Painter& painter) { paint(SlugLayers(painter, skeleton, colors, looksLeft)); }};
        };
        (looksLeft ? _left : _right) = {
            part(" body", [](const SlugLayers& layers) {
                layers.PaintBody();
                layers.PaintFace();
                layers.PaintCloth();
            }),
            part(" eyes", [](const SlugLayers& layers) { layers.PaintEyes(false); }),
            part(" closed", [](const SlugLayers& layers) { layers.PaintEyes(true); }),
            part(" weary", [](const SlugLayers& layers) { layers.PaintWearyEyes(); }),
            part(" rider", [](const SlugLayers& layers) { layers.PaintRider(); }),
        };
    }
    // Made only along with the other parts, so `halo` has to be set before the look is first
    // dressed.
    if (halo.a > 0) _rightHalo = HaloOf(_right), _leftHalo = HaloOf(_left);
}

// Each part in one colour, and wider by kHalo on all sides.
SlugRunner::Parts SlugRunner::HaloOf(const Parts& parts) const
{
    const auto round = [color = halo](const Figure& part) {
        return Figure{part.key + " halo", part.canvas, [=](Painter& painter) {
                          painter.BeginVeil(color);
                          // Twelve copies, shifted 8 units all around, join into one outline in
                          // the veil's colour.
                          for (float angle = 0; angle < 360; angle += 30) {
                              const float way = glm::radians(angle);
                              painter.BeginMove(Vector2(std::cos(way), std::sin(way)) * kHalo);
                              part.paint(painter);
                              painter.End();
                          }
                          painter.End();
                      }};
    };
    return {round(parts.body), round(parts.eyes), round(parts.closedEyes), round(parts.wearyEyes),
            round(parts.rider)};
}

void SlugRunner::PaintTrail(View& view) const
{
    if (_trail.size() < 2) return;
    std::vector<Vector3> corners{Host()->WorldPosition()};
    const auto side = [&](std::size_t step, float way) {
        // Neighbours lie at least kTrailStep apart, so there is always a direction. The trail
        // narrows with age: at step 5 of 10 it is 0.55 metres wide.
        const Vector3 along = glm::normalize(_trail[step - 1] - _trail[step]);
        const float width = kTrailWidth * (1 - static_cast<float>(step) / kTrailSteps);
        return _trail[step] + Vector3(-along.z, 0, along.x) * (way * width / 2);
    };
    for (std::size_t step = 1; step < _trail.size(); ++step) corners.push_back(side(step, 1));
    // Back along the other side, so that the corners run once around the trail.
    for (std::size_t step = _trail.size(); --step > 0;) corners.push_back(side(step, -1));
    view.Lay(corners, kSlime);
}

Handle<Jockey> SlugRunner::Rider() const
{
    const auto racer = Host()->Parent();
    return racer ? racer->GetFirstBelow<Jockey>(false) : nullptr;
}

void SlugRunner::PaintParts(View& view, Vector3 seen) const
{
    const auto proportions = Host()->Find(NameOf(SkeletonSlotsEnum::Namekuji_Body));
    SlugMotion motion = SlugMotion::Of(*Host());
    // At a weariness of 1 the stretch is doubled and the height sinks by 0.1 more: 0.95 becomes
    // 0.8.
    motion.scale += (motion.scale - Vector2(1) - Vector2(0, kSinks)) * _weariness;  // weary slugs strain more
    const bool isWeary = _weariness > 0.5f;
    const float metre = view.Unit(seen.z), unit = metre * length / kBodyLength;
    const Vector2 ground = view.OnScreen(seen) + motion.way * unit;
    const Vector2 own = proportions ? Vector2(proportions->Scale()) : Vector2(1);
    const Vector2 shape = own * motion.scale * Vector2(1, 1 + motion.breath);

    // Seen from the front or from behind it is shorter, but its face can always be seen.
    const float aside = glm::dot(view.Right(), Ahead());
    const float way = aside < 0 ? -1 : 1, shown = std::max(std::abs(aside), kShortest);
    // The movement leans towards the head, hence `way`; `_up` already leans as seen on the screen.
    const float upright = way * SlopeOf(motion.lean) + glm::dot(_up, view.Right());

    // Keeps `middle` of the part over the same place of the body, and leans the part by `degrees` more than the body.
    const auto paint = [&](const Figure& figure, Vector2 middle, Vector2 scale, float degrees, Vector2 moved = {0, 0}) {
        const Vector2 size = Vector2(kCanvas.width, kCanvas.height) * scale * unit;
        const float lean = way * SlopeOf(degrees), lift = (kCanvas.height - middle.y) * scale.y * unit;
        // A part wider than the body would drift off it. With the body at 0.6 and the eyes at
        // 0.85, the stalks, 88 units from the middle, move back by 88 * 0.25 = 22. The last term
        // undoes the shift that the extra lean gives at the height of `middle`.
        const float x = ground.x + way * (middle.x - kGround.x) * (shape.x * shown - scale.x) * unit - lean * lift;
        const Vector2 corner = Vector2(x - size.x / 2, ground.y - kGround.y * scale.y * unit) + moved;
        view.painter.Moving({corner.x, corner.y, size.x, size.y}, figure, upright + lean);
    };
    const float face = std::max(shown, kNarrowest);
    const auto paintAll = [&](const Parts& parts) {
        paint(parts.body, kGround, shape * Vector2(shown, 1), 0);
        if (const auto rider = Rider()) {
            const Vector3 place = rider->Host()->Position();
            // With the slug stretched to 1.05 the rider sinks by 80 * 0.05 = 4 units.
            const float bob = kBob * (motion.scale.x - 1) * unit;
            paint(parts.rider, kSaddle, {face, 1}, 0, {-way * place.x * metre, bob - place.y * metre});
        }
        // Blinking goes before weariness, so weary slugs blink too.
        const Figure& eyes = motion.isBlinking ? parts.closedEyes : isWeary ? parts.wearyEyes : parts.eyes;
        paint(eyes, kStalks, shape * Vector2(face, 1), motion.sway);
    };
    view.painter.BeginVeil(view.Veil(seen.z, 0.5f));
    // All of the halo comes first, or it would cover parts of the slug.
    if (halo.a > 0) paintAll(aside < 0 ? _leftHalo : _rightHalo);
    paintAll(aside < 0 ? _left : _right);
    if (isWeary) {
        paint(Panting(aside < 0), kGround, shape * Vector2(shown, 1), 0);
        PaintSweat(view.painter, ground + Vector2(way * shown, 1) * (kStalks - kGround) * unit, way * unit);
    }
    view.painter.End();
}
