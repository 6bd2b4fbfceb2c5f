#include "racer/SlugFigure.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>
#include <numbers>

#include "engine/Time.h"
#include "engine/animation/Animator.h"
#include "engine/animation/Skeleton.h"
#include "engine/space/Camera.h"
#include "framework/ExNumber.h"
#include "framework/SlugModelEnums.h"
#include "framework/ZekkenColorEnum.h"
#include "racer/SlugColors.h"

namespace {
const ComponentType<SlugPicture> kPicture;
const ComponentType<SlugStandee> kStandee;

// The canvas of all layers.
constexpr Area kCanvas{0, 0, 320, 240};
constexpr Vector2 kGround{160, 228}, kStalks{248, 93}, kCloth{134, 196};

constexpr float kTurn = 2 * std::numbers::pi_v<float>;
constexpr float kBreathSeconds = 1.6f, kBreath = 0.02f, kSwayDegrees = 4, kBlinkSeconds = 0.15f;
constexpr int kClosedEyes = 5;

constexpr TextLook kNumber{.size = 34, .isBold = true, .color = Color::Rgb(0xffffff), .outline = Color::Rgb(0x3f2a0b),
                           .outlineWidth = 0.1f, .horizontal = HorizontalAlign::Center};

constexpr TextLook kDarkNumber{.size = 34, .isBold = true, .color = Color::Rgb(0x3f2a0b),
                               .horizontal = HorizontalAlign::Center};  // on the white cloth

float HeightOnBack(const Sprite& skin) { return skin.Name() == "body_fat" ? -10 : skin.Name() == "body_thin" ? 10 : 0; }

// What moves by less than a pixel need not be drawn anew.
float InSteps(float value, float step) { return std::round(value / step) * step; }

// What an animator's state, "hop_8", looks like after a part of its time.
struct Movement { Vector2 way{0, 0}, scale{1, 1}; float degrees = 0; };
Movement MovementOf(const Animator& animator)
{
    const std::string name = animator.StateName().substr(0, animator.StateName().find('_'));
    const float wave = std::sin(kTurn * 2 * animator.Progress()), swell = std::sin(kTurn / 2 * animator.Progress());
    if (name == "hop") return {.way = {0, -24 * std::abs(wave)}};
    if (name == "shake") return {.way = {5 * std::sin(kTurn * 7 * animator.Progress()), 0}};
    if (name == "stretch") return {.scale = {1 - InSteps(0.05f * swell, 0.01f), 1 + InSteps(0.08f * swell, 0.01f)}};
    if (name == "droop") return {.scale = {1 + InSteps(0.04f * swell, 0.01f), 1 - InSteps(0.08f * swell, 0.01f)}};
    if (name == "run") return {.scale = {1 + InSteps(0.05f * swell, 0.0125f), 1 - InSteps(0.05f * swell, 0.0125f)},
                               .degrees = InSteps(7 * swell, 1.75f)};
    return {};
}

// "left_eye_3" and "namekuji_body_texture_3" are of the third kind.
int KindOf(const std::string& name) { return std::max(1, ExNumber::ToInt(name.substr(name.rfind('_') + 1), 1)); }

// "Zekken07" and "Zekken_flip07"
int NumberOnCloth(const std::string& attachment)
{
    return attachment.size() < 2 ? 0 : ExNumber::ToInt(attachment.substr(attachment.size() - 2), 0);
}
}

const std::string& SlugFigure::ColorsOf(Color body) const
{
    if (body.WithAlpha(1) != _body) _colors = SlugColors(_body = body.WithAlpha(1));
    return _colors;
}

void SlugFigure::Paint(Painter& painter, const Area& area, const Object& figure, const Undressed& undressed,
                       bool isMirrored) const
{
    const auto skeleton = figure.Get<Skeleton>();
    const auto slot = [&](SkeletonSlotsEnum part) { return skeleton->FindSlot(std::string(NameOf(part))); };
    const auto skin = skeleton ? slot(SkeletonSlotsEnum::Namekuji_Body) : nullptr;
    if (!skin) return;

    const std::string& colors = ColorsOf(skin->color == Color() ? undressed.color : skin->color);
    const auto paint = [&](const std::string& part, float alpha) {
        painter.Picture(kCanvas, Sprite(part).Styled(colors), Color{1, 1, 1, alpha}, isMirrored);
    };
    const auto at = [&](Vector2 place) { return isMirrored ? Vector2(kCanvas.width - place.x, place.y) : place; };

    // Each slug has a rhythm of its own.
    const float self = static_cast<float>(figure.life().index % 64) * 0.618f;
    const float time = static_cast<float>(std::fmod(Time::Now() + self, 9600.0));
    const float pixel = kCanvas.height / std::max(area.height, 1.0f);
    const float breath = (1 - std::cos(kTurn * time / kBreathSeconds)) / 2 * kBreath;
    const float rise = InSteps(breath * kGround.y, pixel);
    const float sway = InSteps(kSwayDegrees * std::sin(kTurn * (time / kBreathSeconds - 0.2f)), 1.2f * pixel);

    const auto proportions = figure.FindDescendant(NameOf(SkeletonSlotsEnum::Namekuji_Body));
    const Vector3 shape = proportions ? proportions->Scale() : Vector3(1, 1, 1);
    const float unit = area.height / kCanvas.height;
    painter.BeginMove({area.x + (area.width - kCanvas.width * unit) / 2, area.y}, {unit, unit});
    const auto animator = figure.Get<Animator>();
    const Movement movement = animator ? MovementOf(*animator) : Movement();
    painter.BeginMove(movement.way, Vector2(shape) * movement.scale, isMirrored ? -movement.degrees : movement.degrees, kGround);

    const auto eye = slot(SkeletonSlotsEnum::LeftEye);
    if (eye && castsShadow) paint("slug/shadow", 1);

    painter.BeginMove({0, 0}, {1, 1 + rise / kGround.y}, 0, kGround);
    paint(skin->sprite ? skin->sprite.Path() : undressed.skin.Path(), skin->color.a);
    if (eye) paint("slug/pattern_" + std::to_string(KindOf(skin->attachment)), skin->color.a);
    painter.End();

    if (eye) {
        const auto face = [&](SkeletonSlotsEnum part, const std::string& picture) {
            if (const auto shown = slot(part)) paint(picture + std::to_string(KindOf(shown->sprite.Name())), shown->color.a);
        };
        const float blinkEvery = 3 + std::fmod(self, 2.0f);
        painter.BeginMove({0, -rise / 2}, {1, 1}, isMirrored ? -sway : sway, at(kStalks));
        paint("slug/stalks", skin->color.a);
        if (std::fmod(time, blinkEvery) < kBlinkSeconds) paint("slug/eyes_" + std::to_string(kClosedEyes), eye->color.a);
        else face(SkeletonSlotsEnum::LeftEye, "slug/eyes_");
        face(SkeletonSlotsEnum::LeftEyebrows, "slug/brows_");
        painter.End();

        painter.BeginMove({0, -rise / 2});
        face(SkeletonSlotsEnum::Nose, "slug/nose_");
        face(SkeletonSlotsEnum::Mouth, "slug/mouth_");
        const auto cloth = slot(SkeletonSlotsEnum::Zekken);
        if (const int number = cloth ? NumberOnCloth(cloth->attachment) : 0) {
            const Color gate = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(number));
            painter.BeginMove({0, HeightOnBack(skin->sprite)});
            painter.Picture(kCanvas, Sprite("slug/cloth").Styled(colors + ".gate{fill:" + gate.Html() + "}"), {}, isMirrored);
            const Vector2 middle = at(kCloth);
            painter.Text({middle.x - 30, middle.y - 23, 60, 46}, std::to_string(number), number == 1 ? kDarkNumber : kNumber);
            painter.End();
        }
        painter.End();
    }
    painter.End();
    painter.End();
}

void SlugPicture::Paint(Painter& painter, const Area& area) const
{
    _figure.Paint(painter, area, *Host(), {picture, color}, isMirrored);
}

void SlugStandee::Paint(Painter& painter, const Area& area, const Camera& camera) const
{
    const bool looksLeft = glm::dot(Host()->Right(), camera.Host()->Right()) < 0;
    _figure.Paint(painter, area, *Host(), {picture, color}, looksLeft != isMirrored);
}
