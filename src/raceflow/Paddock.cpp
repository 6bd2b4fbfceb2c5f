/*
 * Draws the surroundings of the paddock as rings about the viewer, who stands in the middle.
 * OnCreate prepares the sky, the crowd and the pictures and gives the banners random names from
 * the field; Cheer later replaces single names, and Paint reads them each time it draws. Paint
 * goes round in 24 parts of 15 degrees for crowd, trees, hills and clouds, then lays the ground
 * and puts up the wall with its banners. Positions come from At, so an angle means the same here
 * as in an object's rotation.
 */
#include "raceflow/Paddock.h"

#include <cmath>
#include <glm/trigonometric.hpp>

#include "engine/draw/View.h"
#include "framework/ExCollection.h"
#include "race/sim/GameRacerModel.h"

namespace {
const ComponentType<Paddock> kType;

constexpr Color kGrass = Color::Rgb(0x8fcf62), kLight = Color::Rgb(0xa1d86c), kSand = Color::Rgb(0xeddcaa),
                kSandLight = Color::Rgb(0xf3e6bb), kWall = Color::Rgb(0xb07f4c), kWallDark = Color::Rgb(0x9a6b3c),
                kWallTop = Color::Rgb(0xd2a06a), kAir = Color::Rgb(0xe6f5ea);
constexpr Color kHaze = kAir.WithAlpha(0.32f);  // over all behind the wall, so that the slugs stand out
constexpr Vector3 kUp{0, 1, 0};
constexpr float kFirstStep = 0.7f, kStep = 0.75f;  // metres: height of the stand's first row, and of each further step

// In metres from the middle.
constexpr float kWay = 6.4f, kWayEnd = 11.4f, kWallAt = 13.5f, kCrowdAt = 14.4f, kTreesAt = 24, kHillsAt = 120;
constexpr float kWallHeight = 1.9f;
constexpr int kParts = 24;

// Degrees turn as objects do: 0 is ahead, 90 to the right.
Vector3 At(float degrees, float distance)
{
    // Sine goes to x and cosine to z, so that 0 degrees gives (0, 0, distance) and 90 gives
    // (distance, 0, 0).
    const float angle = glm::radians(degrees);
    return {std::sin(angle) * distance, 0, std::cos(angle) * distance};
}

std::vector<Vector3> Circle(float radius)
{
    std::vector<Vector3> corners;
    // Twice kParts corners, one every 7.5 degrees, make the discs rounder than the wall, which has
    // 24 straight pieces.
    for (int part = 0; part < 2 * kParts; ++part) corners.push_back(At(180.0f / kParts * static_cast<float>(part), radius));
    return corners;
}

Figure PictureOf(const char* name, Vector2 canvas)
{
    const std::string path = std::string("course/") + name;
    return {"paddock " + path, canvas, [=](Painter& painter) {
                painter.BeginVeil(kHaze);
                painter.Picture({0, 0, canvas.x, canvas.y}, Sprite(path));
                painter.End();
            }};
}

// Painted by hand, each in another colour, and no edge is straight.
Figure BannerOf(const std::string& name, int number)
{
    struct Paint { Color cloth, letters; };
    constexpr Paint kPaints[] = {{Color::Rgb(0xfffaf0), Color::Rgb(0xd03f3d)}, {Color::Rgb(0xfbea8b), Color::Rgb(0x5c7c2a)},
                                 {Color::Rgb(0xd5e8f8), Color::Rgb(0x3a67b0)}};
    // The number picks one of three paints in turn, so neighbours differ: banners 0, 3 and 6 share
    // the first. It is part of the figure's name too, because the same text can hang in several
    // colours.
    const Paint& paint = kPaints[number % std::size(kPaints)];
    constexpr Vector2 kCanvas{420, 112};
    return {"banner " + name + std::to_string(number), kCanvas, [=](Painter& painter) {
                const Vector2 corners[] = {{2, 4},     {140, 2},   {418, 5},   {414, 104}, {340, 109},
                                           {250, 102}, {160, 110}, {70, 103}, {5, 109}};
                painter.Shape(corners, paint.cloth);
                painter.Picture({14, 34, 40, 40}, Sprite("particles/heart"), paint.letters);
                painter.Picture({366, 34, 40, 40}, Sprite("particles/heart"), paint.letters);
                painter.Text({58, 8, 304, 90}, name, {.size = 56, .isBold = true, .color = paint.letters,
                                                       .horizontal = HorizontalAlign::Center});
            }};
}
}

void Paddock::OnCreate()
{
    const auto sky = Host()->GetOrAdd<Backdrop>();
    sky->picture = Sprite("course/sky");
    sky->air = kAir;
    // Sky and crowd take the weather once, here, so it must be set before OnCreate. Only the
    // clouds look at it again in Paint.
    sky->weather = ExRacecourseWeatherEnum::Veil(weather);
    _crowd = Crowd("none", weather == RacecourseWeatherEnum::Rainy, kHaze);
    _tree = PictureOf("tree", {300, 400});
    _hills = PictureOf("hills", {800, 160});
    _cloud = PictureOf("cloud", {200, 80});

    const auto field = GameRacerModel::Get()->FindAll();
    // With an empty field the banners stay blank.
    for (auto& banner : _banners)
        if (!field.empty()) banner = ExCollection::GetRandom(field)->Name();
}

void Paddock::Cheer(float degrees, const std::string& name)
{
    constexpr float kHidden = 10, kApart = 360.0f / kBanners;  // degrees: the slug's head hides banners farther ahead
    // Picks the banner whose centre is at most 10 degrees to either side. For 95 degrees, 85 / 20
    // rounds up to 5, the banner at 100; for 355 it gives 18, which the remainder below turns into
    // 0. Adding kBanners first keeps slightly negative numbers from giving a negative index.
    const int number = static_cast<int>(std::ceil((degrees - kHidden) / kApart));
    _banners[static_cast<std::size_t>((number + kBanners) % kBanners)] = name;
}

void Paddock::Paint(View& view) const
{
    view.LayGround(kGrass);
    for (int part = 0; part < kParts; ++part) {
        const float degrees = 360.0f / kParts * static_cast<float>(part);
        const Vector3 place = At(degrees, kCrowdAt), next = At(degrees + 360.0f / kParts, kCrowdAt);
        // Each further row of the stand lies one metre farther out and 0.75 higher.
        const Vector3 backward = At(degrees, 1) + kUp * kStep;
        if (view.Sees(place, next))
            _crowd.Paint(view, {place + kUp * kFirstStep, next - place, backward, static_cast<std::size_t>(part)});

        // A scatter from 0 to 6 that depends only on the part, so nothing jumps between frames.
        // Part 3 gives 1: its tree stands at 46 degrees and 25 metres instead of 45 and 24.
        const auto any = static_cast<float>(part * 5 % 7);
        view.Stand(At(degrees + any, kTreesAt + any), 8, _tree);
        // Hills and clouds come with even parts only, one every 30 degrees.
        if (part % 2 == 1) continue;
        view.Stand(At(degrees, kHillsAt), 13, _hills);
        if (weather != RacecourseWeatherEnum::Rainy) view.Stand(At(degrees + 8, kHillsAt) + kUp * (22 + 2 * any), 7, _cloud);
    }
    PaintGround(view);
    PaintWall(view);
}

void Paddock::PaintGround(View& view) const
{
    // The order matters: each smaller disc covers the middle of the one before and leaves a ring
    // of it. The light sand reaches from 6.4 to 9.5 metres, which includes the 8.8 at which the
    // slugs are placed.
    view.Lay(Circle(kWallAt), kGrass);
    view.Lay(Circle(kWayEnd), kSand);
    view.Lay(Circle((kWay + kWayEnd) / 2 + 0.6f), kSandLight);
    view.Lay(Circle(kWay), kLight);
    view.Lay(Circle(kWay - 1.6f), kGrass);
}

void Paddock::PaintWall(View& view) const
{
    for (int part = 0; part < kParts; ++part) {
        const float degrees = 360.0f / kParts * static_cast<float>(part);
        // The extra 0.1 degree makes neighbouring pieces overlap, so that no gap shows between
        // them.
        const Vector3 from = At(degrees, kWallAt), to = At(degrees + 360.0f / kParts + 0.1f, kWallAt);
        if (!view.Sees(from, to)) continue;
        view.Stand(kWallAt, [=, &view] {
            const auto board = [&](float low, float high, Color color) {
                view.Lay({from + kUp * low, to + kUp * low, to + kUp * high, from + kUp * high}, color);
            };
            board(0, 0.6f, kWallDark);
            board(0.6f, kWallHeight - 0.15f, kWall);
            board(kWallHeight - 0.15f, kWallHeight, kWallTop);
        });
    }
    for (int number = 0; number < kBanners; ++number) PaintBanner(view, number);
}

void Paddock::PaintBanner(View& view, int number) const
{
    // A banner spans 16.8 of its 20 degrees, which leaves 3.2 to the next. Its top is at 1.72
    // metres, just below the wall's top board, which starts at 1.75.
    constexpr float kHalf = 8.4f, kLow = 0.62f, kHeight = 1.1f, kBefore = 0.1f;
    const float degrees = 360.0f / kBanners * static_cast<float>(number);
    const Vector3 low = kUp * kLow;
    const Vector3 from = At(degrees - kHalf, kWallAt - kBefore) + low, to = At(degrees + kHalf, kWallAt - kBefore) + low;
    if (!view.Sees(from, to)) return;
    // Given a smaller distance than the wall, 13.3 against 13.5, so that it counts as the nearer
    // of the two.
    view.Stand(kWallAt - kBefore * 2, [=, this, &view] {
        view.Hang(from, to, kHeight, BannerOf(_banners[static_cast<std::size_t>(number)], number));
    });
}
