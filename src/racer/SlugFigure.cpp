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

// What moves by itself on a slug that does nothing: how far its back rises, and its eyes lean.
struct Life { float rise, sway; bool isBlinking; };
Life LifeOf(const Object& slug, float pixel)
{
    const float rhythm = static_cast<float>(slug.life().index % 64) * 0.618f;  // each has its own
    const float time = static_cast<float>(std::fmod(Time::Now() + rhythm, 9600.0));
    const float breath = kTurn * time / kBreathSeconds;
    return {.rise = InSteps((1 - std::cos(breath)) / 2 * kBreath * kGround.y, pixel),
            .sway = InSteps(kSwayDegrees * std::sin(breath - 1.2f), 1.2f * pixel),
            .isBlinking = std::fmod(time, 3 + std::fmod(rhythm, 2.0f)) < kBlinkSeconds};
}

// Paints the layers of one slug, each as its slot has it.
class Layers {
public:
    Layers(Painter& painter, Skeleton& skeleton, const std::string& colors, bool isMirrored)
        : _painter(painter), _skeleton(skeleton), _colors(colors), _isMirrored(isMirrored)
    {
    }

    Handle<SkeletonSlot> Slot(SkeletonSlotsEnum slot) const { return _skeleton.FindSlot(std::string(NameOf(slot))); }
    void Paint(const std::string& picture, float alpha = 1) const
    {
        _painter.Picture(kCanvas, Sprite(picture).Styled(_colors), Color{1, 1, 1, alpha}, _isMirrored);
    }
    void PaintPart(SkeletonSlotsEnum part, const std::string& pictures) const
    {
        if (const auto slot = Slot(part)) Paint(pictures + std::to_string(KindOf(slot->sprite.Name())), slot->color.a);
    }
    void PaintEyes(bool areClosed) const
    {
        if (areClosed) Paint("slug/eyes_5", Slot(SkeletonSlotsEnum::LeftEye)->color.a);
        else PaintPart(SkeletonSlotsEnum::LeftEye, "slug/eyes_");
    }
    void PaintCloth(float height) const
    {
        const auto cloth = Slot(SkeletonSlotsEnum::Zekken);
        const int number = cloth ? NumberOnCloth(cloth->attachment) : 0;
        if (number == 0) return;
        const Color gate = ExZekkenColorEnum::ColorValue(static_cast<ZekkenColorEnum>(number));
        const Sprite picture = Sprite("slug/cloth").Styled(_colors + ".gate{fill:" + gate.Html() + "}");
        const Vector2 middle = Mirrored(kCloth);
        _painter.BeginMove({0, height});
        _painter.Picture(kCanvas, picture, {}, _isMirrored);
        _painter.Text({middle.x - 30, middle.y - 23, 60, 46}, std::to_string(number),
                      number == 1 ? kDarkNumber : kNumber);
        _painter.End();
    }
    Vector2 Mirrored(Vector2 place) const { return {_isMirrored ? kCanvas.width - place.x : place.x, place.y}; }
    float Mirrored(float degrees) const { return _isMirrored ? -degrees : degrees; }

private:
    Painter& _painter;
    Skeleton& _skeleton;
    const std::string& _colors;
    bool _isMirrored;
};
}

const std::string& SlugFigure::ColorsOf(Color body) const
{
    if (body.WithAlpha(1) != _body) _colors = SlugColors(_body = body.WithAlpha(1));
    return _colors;
}

void SlugFigure::Paint(Painter& painter, const Area& area, const Object& figure, const Undressed& undressed,
                       bool isMirrored) const
{
    using enum SkeletonSlotsEnum;
    const auto skeleton = figure.Get<Skeleton>();
    const auto skin = skeleton ? skeleton->FindSlot(std::string(NameOf(Namekuji_Body))) : nullptr;
    if (!skin) return;

    const bool isDressed = skin->sprite || skin->color.WithAlpha(1) != Color();
    const Layers layers(painter, *skeleton, ColorsOf(isDressed ? skin->color : undressed.color), isMirrored);
    const bool hasFace = static_cast<bool>(layers.Slot(LeftEye));
    const float unit = std::max(area.height, 1.0f) / kCanvas.height;
    const Life life = LifeOf(figure, 1 / unit);
    const auto animator = figure.Get<Animator>();
    const Movement movement = animator ? MovementOf(*animator) : Movement();
    const auto proportions = figure.FindDescendant(NameOf(Namekuji_Body));
    const Vector2 shape = proportions ? Vector2(proportions->Scale()) : Vector2(1, 1);

    painter.BeginMove({area.x + (area.width - kCanvas.width * unit) / 2, area.y}, {unit, unit});
    painter.BeginMove(movement.way, shape * movement.scale, layers.Mirrored(movement.degrees), kGround);
    if (hasFace && castsShadow) layers.Paint("slug/shadow");

    painter.BeginMove({0, 0}, {1, 1 + life.rise / kGround.y}, 0, kGround);
    layers.Paint((skin->sprite ? skin->sprite : undressed.skin).Path(), skin->color.a);
    if (hasFace) layers.Paint("slug/pattern_" + std::to_string(KindOf(skin->attachment)), skin->color.a);
    painter.End();

    if (hasFace) {
        painter.BeginMove({0, -life.rise / 2}, {1, 1}, layers.Mirrored(life.sway), layers.Mirrored(kStalks));
        layers.Paint("slug/stalks", skin->color.a);
        layers.PaintEyes(life.isBlinking);
        layers.PaintPart(LeftEyebrows, "slug/brows_");
        painter.End();

        painter.BeginMove({0, -life.rise / 2});
        layers.PaintPart(Nose, "slug/nose_");
        layers.PaintPart(Mouth, "slug/mouth_");
        layers.PaintCloth(HeightOnBack(skin->sprite));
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
