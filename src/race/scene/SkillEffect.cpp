/*
 * Paints a close-up for its own camera alone: slowly turning rays behind the slug and a sign with
 * the label in front. OnEnable lifts the camera above those shown and lets it glide closer, while
 * Paint returns at once for a view with another eye. The label and isPositive are read during
 * painting, so they should be set before the object is switched on, as RaceSkillPresenter does.
 */
#include "race/scene/SkillEffect.h"

#include <array>
#include <cmath>
#include <numbers>

#include "engine/Time.h"
#include "engine/Tween.h"
#include "engine/draw/Display.h"
#include "engine/draw/View.h"
#include "engine/space/Camera.h"

namespace {
const ComponentType<SkillEffect> kType;

constexpr float kSeconds = 1.3f;
constexpr float kLane = 1;  // metres: racers between this lane and the camera are not painted
constexpr Vector3 kFar{0, 2.81f, 6.78f}, kNear{0, 2.548f, 5.424f}, kMiddle{0, 1.4f, 0};

constexpr int kRays = 14;
constexpr float kTurns = 0.04f, kRayLength = 1000;
constexpr Color kGood = Color::Rgb(0xfbea8b).WithAlpha(0.75f), kBad = Color::Rgb(0x3f2a0b).WithAlpha(0.45f);

constexpr Area kSign{40, 264, 560, 128};
constexpr BoxLook kGoodSign{.shape = BoxShape::Leaf, .face = Color::Rgb(0x88ae45), .lip = Color::Rgb(0x5c7c2a), .lipHeight = 6};
constexpr BoxLook kBadSign{.shape = BoxShape::Leaf, .face = Color::Rgb(0x7a5722), .lip = Color::Rgb(0x4b330e), .lipHeight = 6};
constexpr TextLook kWords{.size = 40, .isBold = true, .color = Color::Rgb(0xffffff), .outline = Color::Rgb(0x3f2a0b),
                          .outlineWidth = 0.1f, .lineHeight = 54, .horizontal = HorizontalAlign::Center};
}

void SkillEffect::OnEnable()
{
    const auto camera = Host()->Find("Skill_Camera");
    camera->Get<Camera>()->depth = Camera::Shown().back()->depth + 1;  // of two at once, the later one is seen
    // Put back each time, since the last glide left the camera near.
    camera->SetPosition(kFar);
    Tween::Position(camera, kNear, kSeconds, Ease::Linear);
}

void SkillEffect::Paint(View& view) const
{
    if (view.Eye() != Host()->Find("Skill_Camera")->WorldPosition()) return;  // only its own camera sees it
    const Vector3 seen = view.FromCamera(Host()->WorldPosition() + kMiddle);
    // With the slug's middle 6 m away, nothing nearer than 5.5 m is painted, and the rays stand at
    // 6.5 m, just behind the slug.
    view.nearest = seen.z - kLane / 2;
    view.Stand(seen.z + 0.5f, [=, this, &view] {
        const Vector2 middle = view.OnScreen(seen);
        for (int ray = 0; ray < kRays; ++ray) {
            const auto end = [&](float part) {
                // Each ray has 1/14 of the circle and fills 0.4 of that, the rest is a gap. At
                // 0.04 turns a second the wheel goes round in 25 s. The remainder is taken before
                // the cast to float, so that a long running time does not make the movement
                // coarse.
                const auto turn = static_cast<float>(std::fmod(Time::Now() * kTurns, 1.0)) + (static_cast<float>(ray) + part) / kRays;
                const float angle = 2 * std::numbers::pi_v<float> * turn;
                return middle + Vector2(std::cos(angle), std::sin(angle)) * kRayLength;
            };
            view.painter.Shape(std::array{middle, end(0), end(0.4f)}, isPositive ? kGood : kBad);
        }
    });
    // Distance 0 brings the sign in front of slug and rays.
    view.Stand(0, [this, &view] {
        view.painter.Box(kSign, isPositive ? kGoodSign : kBadSign);
        view.painter.Text(kSign, label, kWords);
    });
}
