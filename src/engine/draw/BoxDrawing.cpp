/*
 * Draws a box with cairo from back to front: the shadow, the lip, the face with its edge, and last
 * the shine. The Add functions only put an outline on the context's path, which a fill or stroke
 * then uses up. Frilled bars go through DrawBar instead. The leaf's radius is worked out once from
 * the whole height and handed down, so that shadow, lip and face have matching corners. A tip,
 * wave or shadow that changes in drawing needs the same change in Bounds.
 */
#include "engine/draw/BoxDrawing.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>
#include <numbers>

namespace {
constexpr Color kShadow = Color::Rgb(0x3f2a0b).WithAlpha(0.25f);
constexpr double kBumpWidth = 32, kBumpDepth = 6;
constexpr double kTipWidth = 20, kTipLength = 11;
constexpr double kSmallCorner = 8;
constexpr double kShineDepth = 5;  // from the top edge to the middle of the line

struct Corners { double topLeft, topRight, bottomRight, bottomLeft; };

bool IsBar(const BoxLook& look) { return look.shape == BoxShape::FrillBelow || look.shape == BoxShape::FrillAbove; }

void SetColor(cairo_t* context, Color color) { cairo_set_source_rgba(context, color.r, color.g, color.b, color.a); }

void FillWith(cairo_t* context, Color color)
{
    SetColor(context, color);
    cairo_fill(context);
}

// The radius of a leaf's big corners depends on the whole height, even for the face, which ends above the lip.
double LeafRadius(double height, const BoxLook& look)
{
    // A height of 50 gives a radius of 18; from about 72 units up it stays at 26.
    return look.radius > 0 ? look.radius : std::min(0.36 * height, 26.0);
}

Corners CornersOf(const BoxLook& look, double leafRadius)
{
    const double radius = look.radius;
    switch (look.shape) {
    case BoxShape::RoundAbove: return {radius, radius, 0, 0};
    case BoxShape::RoundBelow: return {0, 0, radius, radius};
    case BoxShape::Leaf: return {leafRadius, kSmallCorner, leafRadius, kSmallCorner};
    // AddRectangle cuts this to half the shorter side, so a trail of 200 by 40 ends in half
    // circles of radius 20.
    case BoxShape::Trail: return {1e6, 1e6, 1e6, 1e6};
    default: return {radius, radius, radius, radius};
    }
}

void AddRectangle(cairo_t* context, const Area& area, Corners corners, BoxShape shape)
{
    const double left = area.x, top = area.y, right = left + area.width, bottom = top + area.height;
    // A wide edge can leave a small box with a negative size; the 0 keeps the bounds of std::clamp
    // below in order.
    const double most = std::max(0.0, std::min<double>(area.width, area.height) / 2);
    // (x, y) is the sharp corner, and `quarter` is where its arc begins, in quarter turns. As y
    // points down, cairo's angles grow clockwise, which is also the order of the corners below.
    const auto corner = [&](double radius, double x, double y, double towardsX, double towardsY, double quarter) {
        radius = std::clamp(radius, 0.0, most);
        if (radius == 0) return cairo_line_to(context, x, y);
        const double inX = x + towardsX * radius, inY = y + towardsY * radius;
        if (shape == BoxShape::Leaf) {  // fuller than a circle
            // The path enters these two corners along a vertical side, and the other two along a
            // horizontal one.
            const bool comesUpright = quarter == 2 || quarter == 0;
            const double fromX = comesUpright ? x : inX, fromY = comesUpright ? inY : y;
            const double toX = comesUpright ? inX : x, toY = comesUpright ? y : inY;
            cairo_line_to(context, fromX, fromY);
            // The control points lie two thirds of the way to the sharp corner; a circle would
            // need about 0.55.
            return cairo_curve_to(context, (fromX + 2 * x) / 3, (fromY + 2 * y) / 3,
                                  (toX + 2 * x) / 3, (toY + 2 * y) / 3, toX, toY);
        }
        const double begin = quarter * std::numbers::pi / 2;
        cairo_arc(context, inX, inY, radius, begin, begin + std::numbers::pi / 2);
    };
    cairo_new_sub_path(context);
    corner(corners.topLeft, left, top, 1, 1, 2);
    corner(corners.topRight, right, top, -1, 1, 3);
    corner(corners.bottomRight, right, bottom, -1, -1, 0);
    if (shape == BoxShape::SpeechBelow) {
        const double middle = (left + right) / 2;
        cairo_line_to(context, middle + kTipWidth / 2, bottom);
        cairo_line_to(context, middle, bottom + kTipLength);
        cairo_line_to(context, middle - kTipWidth / 2, bottom);
    }
    corner(corners.bottomLeft, left, bottom, 1, -1, 1);
    // The path climbs the left side here, so the tip begins at its lower end: with a height of 100
    // it leaves at 80, points at 75 and returns at 60.
    if (shape == BoxShape::SpeechLeft) {
        const double y = bottom - 0.2 * area.height;
        cairo_line_to(context, left, y);
        cairo_line_to(context, left - kTipLength, y - kTipWidth / 4);
        cairo_line_to(context, left, y - kTipWidth);
    }
    cairo_close_path(context);
}

void AddShape(cairo_t* context, const Area& area, const BoxLook& look, double leafRadius)
{
    if (look.shape != BoxShape::Ellipse) return AddRectangle(context, area, CornersOf(look, leafRadius), look.shape);

    cairo_save(context);
    cairo_translate(context, area.x + area.width / 2, area.y + area.height / 2);
    // A scale of 0 could not be inverted and would put the context into an error state.
    cairo_scale(context, std::max(area.width, 0.01f) / 2, std::max(area.height, 0.01f) / 2);
    cairo_new_sub_path(context);
    cairo_arc(context, 0, 0, 1, 0, 2 * std::numbers::pi);
    // Drops the scale but keeps the path, so that a later stroke is equally thick all round.
    cairo_restore(context);
}

// A bar over the whole width. Its lower edge hangs down from `edge` in waves.
void AddFrill(cairo_t* context, double width, double height, double edge)
{
    // Only whole waves: a width of 100 gets 3 of them, each 33.3 wide.
    const double bumps = std::max(1.0, std::round(width / kBumpWidth)), step = width / bumps;
    cairo_move_to(context, 0, edge);
    // Such a curve reaches three quarters of the depth of its control points: 8 * 3 / 4 gives the
    // 6 of kBumpDepth.
    for (int i = 0; i < bumps; ++i)
        cairo_rel_curve_to(context, step * 0.3, kBumpDepth * 4 / 3, step * 0.7, kBumpDepth * 4 / 3, step, 0);
    cairo_line_to(context, width, edge - height);
    cairo_line_to(context, 0, edge - height);
    cairo_close_path(context);
}

void DrawBar(cairo_t* context, Vector2 size, const BoxLook& look)
{
    // Mirrors y to size.y - y, so that the same outline has its waves at the top. The flip stays
    // on the context afterwards.
    if (look.shape == BoxShape::FrillAbove) {
        cairo_translate(context, 0, size.y);
        cairo_scale(context, 1, -1);
    }
    if (look.shadow > 0) {
        AddFrill(context, size.x, size.y, size.y + look.shadow);
        FillWith(context, kShadow);
    }
    AddFrill(context, size.x, size.y, size.y);
    FillWith(context, look.edgeWidth > 0 ? look.edge : look.face);
    if (look.edgeWidth > 0) {
        // Both outlines begin at the top of the bar, but this one is shorter, which leaves a strip
        // of the edge colour along the waves.
        AddFrill(context, size.x, size.y - look.edgeWidth, size.y - look.edgeWidth);
        FillWith(context, look.face);
    }
}

void DrawShine(cairo_t* context, double left, double right, double middle, const BoxLook& look)
{
    if (right - left <= look.shineWidth) return;
    SetColor(context, look.shine);
    cairo_set_line_width(context, look.shineWidth);
    cairo_set_line_cap(context, CAIRO_LINE_CAP_ROUND);
    // The round caps reach half a line width beyond the ends, so the line is shortened to span
    // just `left` to `right`.
    cairo_move_to(context, left + look.shineWidth / 2, middle);
    cairo_line_to(context, right - look.shineWidth / 2, middle);
    cairo_stroke(context);
}
}

// A SpeechLeft box of 100 by 50 with an edge of 2 and a shadow of 4 gives {-13, 0, 113, 54}.
Area BoxDrawing::Bounds(Vector2 size, const BoxLook& look)
{
    const auto outside = [&](BoxShape shape, double depth) {
        return look.shape == shape ? static_cast<float>(depth) + look.edgeWidth : 0;
    };
    const float left = outside(BoxShape::SpeechLeft, kTipLength);
    const float above = outside(BoxShape::FrillAbove, kBumpDepth + look.shadow);
    const float below = outside(BoxShape::SpeechBelow, kTipLength) + outside(BoxShape::FrillBelow, kBumpDepth);
    return {-left, -above, size.x + left, size.y + above + below + look.shadow};
}

void BoxDrawing::Draw(cairo_t* context, Vector2 size, const BoxLook& look)
{
    if (IsBar(look)) return DrawBar(context, size, look);

    const double leafRadius = LeafRadius(size.y, look);
    const Area whole{0, 0, size.x, size.y};
    if (look.shadow > 0) {
        AddShape(context, {0, look.shadow, size.x, size.y}, look, leafRadius);
        FillWith(context, kShadow);
    }
    Area face = whole;
    if (look.lipHeight > 0) {
        AddShape(context, whole, look, leafRadius);
        FillWith(context, look.lip);
        // The lip stays visible only below the shorter face.
        face.height = std::max(0.0f, size.y - look.lipHeight);
    }
    if (look.edgeWidth > 0) {
        // A stroke is centred on its path. With an edge of 4 the path moves in by 2 and a radius
        // of 12 becomes 10, so the outer rim again fits the box with radius 12.
        const float inset = look.edgeWidth / 2;
        BoxLook middle = look;
        middle.radius = std::max(0.0f, look.radius - inset);
        face = {face.x + inset, face.y + inset, face.width - 2 * inset, face.height - 2 * inset};
        AddShape(context, face, middle, leafRadius - inset);
        SetColor(context, look.face);
        cairo_fill_preserve(context);
        SetColor(context, look.edge);
        cairo_set_line_width(context, look.edgeWidth);
        cairo_set_line_join(context, CAIRO_LINE_JOIN_ROUND);
        cairo_stroke(context);
    } else {
        AddShape(context, face, look, leafRadius);
        FillWith(context, look.face);
    }
    if (look.shineWidth <= 0) return;
    const Corners corners = CornersOf(look, leafRadius);
    // A trail's corner radius is not cut to size here and would leave no room for the line, so its
    // height sets the ends.
    if (look.shape == BoxShape::Trail)
        DrawShine(context, 0.6 * size.y, size.x - 0.6 * size.y, look.shineWidth, look);
    else
        DrawShine(context, 0.72 * corners.topLeft, size.x - std::max(14.0, 0.72 * corners.topRight), kShineDepth, look);
}
