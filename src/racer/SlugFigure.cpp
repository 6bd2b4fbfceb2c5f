/*
 * Draws a slug from the slots of its skeleton, on a panel or standing in a world. SlugPicture and
 * SlugStandee pass their object, picture and colour to a SlugFigure, which nests moves on the
 * painter and has SlugLayers paint within them. The pose comes from SlugMotion and is mostly
 * rounded to small steps.
 */
#include "racer/SlugFigure.h"

#include <algorithm>
#include <cmath>
#include <glm/geometric.hpp>

#include "engine/animation/Skeleton.h"
#include "engine/space/Camera.h"
#include "framework/enums/SlugModelEnums.h"
#include "racer/SlugColors.h"
#include "racer/SlugLayers.h"
#include "racer/SlugMotion.h"

namespace {
const ComponentType<SlugPicture> kPicture;
const ComponentType<SlugStandee> kStandee;

// Rounds to steps of about a pixel: without a visible change nothing need be drawn anew.
float InSteps(float value, float step) { return std::round(value / step) * step; }
Vector2 InSteps(Vector2 value, float step) { return {InSteps(value.x, step), InSteps(value.y, step)}; }
}

const std::string& SlugFigure::ColorsOf(Color body) const
{
    // Alpha is dropped first, so a fading slug keeps its colours as they are. `_body` begins
    // transparent and so differs from any opaque colour, which makes the first call fill
    // `_colors`.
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

    // Without a sprite and with the default colour, the skin counts as not set.
    const bool isDressed = skin->sprite || skin->color.WithAlpha(1) != Color();
    const SlugLayers layers(painter, *skeleton, ColorsOf(isDressed ? skin->color : undressed.color), isMirrored);
    const bool hasFace = static_cast<bool>(layers.Slot(LeftEye));
    // At least 1 high, since the steps below divide by `unit`.
    const float unit = std::max(area.height, 1.0f) / SlugLayers::kCanvas.height;
    const SlugMotion motion = SlugMotion::Of(figure);
    // A pixel is 1 / unit on the canvas: in an area 120 high it is 2, so a rise of 4.56 becomes 4.
    const float rise = InSteps(motion.breath * SlugLayers::kGround.y, 1 / unit);
    const float sway = InSteps(motion.sway, 1.2f / unit);
    const auto proportions = figure.FindDescendant(NameOf(Namekuji_Body));
    const Vector2 shape = proportions ? Vector2(proportions->Scale()) : Vector2(1, 1);

    painter.BeginMove({area.x + (area.width - SlugLayers::kCanvas.width * unit) / 2, area.y}, {unit, unit});
    painter.BeginMove(motion.way, shape * InSteps(motion.scale, 0.0125f), layers.Mirrored(InSteps(motion.lean, 1.75f)),
                      SlugLayers::kGround);
    if (hasFace && castsShadow) layers.Paint("slug/shadow");

    painter.BeginMove({0, 0}, {1, 1 + rise / SlugLayers::kGround.y}, 0, SlugLayers::kGround);
    if (hasFace) layers.PaintBody();
    else layers.Paint((skin->sprite ? skin->sprite : undressed.skin).Path(), skin->color.a);
    painter.End();

    if (hasFace) {
        // What lies on the body is moved, not stretched, by what the body gains at half its
        // height.
        painter.BeginMove({0, -rise / 2}, {1, 1}, layers.Mirrored(sway), layers.Mirrored(SlugLayers::kStalks));
        layers.PaintEyes(motion.isBlinking);
        painter.End();

        painter.BeginMove({0, -rise / 2});
        layers.PaintFace();
        layers.PaintCloth();
        layers.PaintClothes();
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
    // Looking left and `isMirrored` cancel each other out.
    const bool looksLeft = glm::dot(Host()->Right(), camera.Host()->Right()) < 0;
    _figure.Paint(painter, area, *Host(), {picture, color}, looksLeft != isMirrored);
}
