/*
 * Keeps a stack of states, each with a turn, origin, clip, alpha and veil, and turns every drawing
 * call into a stamp by the state on top. The Begin methods push a changed copy and End pops it, so
 * the calls must pair up before TakeStamps. Plain rectangles and polygons become stamps directly,
 * while other boxes, texts and pictures go through Add to the bitmap cache, and moving figures
 * have a cache of their own. Stamps are kept in the order of the calls, which is from back to
 * front.
 */
#include "engine/draw/FramePainter.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>
#include <glm/trigonometric.hpp>

namespace {
// Parts that meet on a half pixel must round to the same one. There, the place of a turned part may be a little too small.
int Whole(float place) { return static_cast<int>(std::lround(place + 0.004f)); }
// 256 is fully opaque, the value Stamp::Hides asks for. An alpha of 0.5 gives 128, and 0.001 gives
// 0, so the callers drop that stamp.
unsigned To256(float alpha) { return static_cast<unsigned>(std::lround(std::clamp(alpha, 0.0f, 1.0f) * 256)); }

// The pixels between two corners. These can be far outside the frame if something is close to the camera.
PixelRect Around(Vector2 low, Vector2 high)
{
    // Converting a float beyond the range of int is undefined, hence the limits before the cast.
    const auto whole = [](float place) { return static_cast<int>(std::clamp(place, -1e6f, 1e6f)); };
    // Rounds outwards, so that partly covered pixels are included: 10.2 to 19.5 becomes 10 to 20.
    return {whole(std::floor(low.x)), whole(std::floor(low.y)), whole(std::ceil(high.x)), whole(std::ceil(high.y))};
}
}

FramePainter::FramePainter(Drawings& drawings, const PixelRect& window, float scale) : _drawings(drawings)
{
    drawings.BeginFrame();
    // The state at the bottom holds the window's own scale and corner. End refuses to remove it,
    // so back() and front() are valid in all methods.
    _states.push_back({{scale, 0, 0, scale}, {window.left, window.top}, window});
}

FramePainter::State& FramePainter::Begin()
{
    // Starting from a copy lets inner states inherit the outer ones. The returned reference is
    // valid only until the next Begin, which may move the vector's contents.
    _states.push_back(_states.back());
    return _states.back();
}

void FramePainter::End()
{
    if (_states.size() == 1) throw std::logic_error("Painter: End without a beginning");
    _states.pop_back();
}

void FramePainter::BeginMove(Vector2 offset, Vector2 scale, float degrees, Vector2 around)
{
    const float angle = glm::radians(degrees);
    const float cosine = degrees == 0 ? 1 : std::cos(angle), sine = degrees == 0 ? 0 : std::sin(angle);
    // Scales first, then rotates. As y goes down, positive degrees turn clockwise.
    const Turn turn{cosine * scale.x, sine * scale.x, -sine * scale.y, cosine * scale.y};

    State& state = Begin();
    // Needs the outer turn, so it comes before the turn is changed. The point `around` stays in
    // place apart from the offset: scaled by 2 around 100, the origin moves to 100 - 200 = -100,
    // and 100 lands on -100 + 200 = 100 again.
    state.origin = state.ToPixels(offset + around - turn * around);
    state.turn = state.turn * turn;
    // Scroll by whole pixels, so that the distances between parts do not change.
    if (state.turn.IsUpright()) state.origin = {std::round(state.origin.x), std::round(state.origin.y)};
}

void FramePainter::BeginClip(const Area& area)
{
    const PixelRect clip = PixelsOf(area);
    State& state = Begin();
    // Cutting with the outer clip means that an inner clip can only narrow what is visible.
    state.clip = state.clip.Cut(clip);
}

// Nested alphas multiply: 0.5 within 0.5 gives 0.25.
void FramePainter::BeginAlpha(float alpha) { Begin().alpha *= alpha; }
void FramePainter::BeginVeil(Color veil) { Begin().veil = veil; }

std::uint32_t FramePainter::Seen(Color color) const
{
    const State& state = _states.back();
    color = color.Mixed(state.veil, state.veil.a);
    // The veil is mixed in before this, so it fades together with the colour. Every part is then
    // multiplied by the same alpha: white seen at 0.5 becomes 0x80808080.
    const float seen = std::clamp(color.a * state.alpha, 0.0f, 1.0f);
    const auto part = [&](float value) {
        return static_cast<std::uint32_t>(std::lround(std::clamp(value, 0.0f, 1.0f) * seen * 255));
    };
    return part(1) << 24 | part(color.r) << 16 | part(color.g) << 8 | part(color.b);
}

PixelRect FramePainter::PixelsOf(const Area& area) const
{
    const State& state = _states.back();
    const Vector2 a = state.ToPixels({area.x, area.y}), b = state.ToPixels({area.x + area.width, area.y + area.height});
    // A negative scale swaps the corners, hence min and max. The edges are rounded, not the width,
    // so an area that ends at 20.6 and its neighbour that begins there both get 21.
    return {Whole(std::min(a.x, b.x)), Whole(std::min(a.y, b.y)), Whole(std::max(a.x, b.x)), Whole(std::max(a.y, b.y))};
}

void FramePainter::Add(Drawing drawing, const Area& area, float alpha)
{
    const State& state = _states.back();
    const Vector2 place = state.ToPixels({area.x, area.y});
    // The alpha goes into the stamp and not into the drawing, so a fade asks the cache for the
    // same drawing each time.
    Stamp stamp{.x = Whole(place.x), .y = Whole(place.y), .alpha = To256(state.alpha * alpha), .clip = state.clip};
    if (stamp.alpha == 0 || state.clip.IsEmpty()) return;

    drawing.turn = state.turn;
    drawing.veil = state.veil;
    stamp.bitmap = _drawings.Get(std::move(drawing), stamp.x, stamp.y, stamp.clip);
    // Without a bitmap, the stamp would be taken for a filled rectangle.
    if (stamp.bitmap) _stamps.push_back(std::move(stamp));
}

void FramePainter::Box(const Area& area, const BoxLook& look)
{
    Vector2 size{area.width, area.height};
    const Turn& turn = _states.back().turn;
    if (turn.IsUpright()) {
        if (look == BoxLook{.face = look.face}) return Fill(area, look.face);  // not cached: a fade changes it often
        // Round to whole pixels: else edges are blurred, and there are gaps between neighbours.
        const PixelRect pixels = PixelsOf(area);
        // Back to units, because the drawing is scaled by the turn again. At scale 2, an area from
        // 10.3 to 20.6 pixels covers 10 to 21, so its size is 11 / 2 = 5.5.
        size = {static_cast<float>(pixels.Width()) / turn.xx, static_cast<float>(pixels.Height()) / turn.yy};
    }
    if (size.x > 0 && size.y > 0) Add({look, size, {}}, area);
}

void FramePainter::Text(const Area& area, const std::string& text, const TextLook& look)
{
    if (!text.empty()) Add({Drawing::Words{text, look}, {area.width, area.height}, {}}, area);
}

void FramePainter::Picture(const Area& area, const Sprite& sprite, Color tint, bool isMirrored)
{
    if (!sprite || area.width <= 0 || area.height <= 0) return;
    // The tint's alpha is handed to the stamp separately, for the same reason as in Add.
    Add({Drawing::Image{sprite, tint.WithAlpha(1), isMirrored}, {area.width, area.height}, {}}, area, tint.a);
}

void FramePainter::PreparePicture(Vector2 size, const Sprite& sprite, bool isMirrored)
{
    const State& state = _states.back();
    // The turn and veil are part of the drawing, so call this within the same Begins as the later
    // Picture.
    _drawings.Get({Drawing::Image{sprite, {}, isMirrored}, size, state.turn, state.veil}, 0, 0, state.clip);
}

void FramePainter::Fill(const Area& area, Color color)
{
    const State& state = _states.back();
    // Box calls Fill only if the turn is upright, and Fill calls Box only if it is not, so they
    // cannot call each other endlessly.
    if (!state.turn.IsUpright()) return Box(area, {.face = color});

    // Seen has already applied the alpha to the colour, so the stamp's own alpha stays at 256.
    Stamp stamp{.color = Seen(color), .clip = PixelsOf(area).Cut(state.clip)};
    if (stamp.color >> 24 != 0 && !stamp.clip.IsEmpty()) _stamps.push_back(std::move(stamp));
}

void FramePainter::Shape(std::span<const Vector2> corners, Color color)
{
    const State& state = _states.back();
    Stamp stamp{.color = Seen(color)};
    if (stamp.color >> 24 == 0) return;

    Vector2 low(INFINITY), high(-INFINITY);
    stamp.corners.reserve(corners.size());
    for (const Vector2 corner : corners) {
        const Vector2 place = stamp.corners.emplace_back(state.ToPixels(corner));
        low = {std::min(low.x, place.x), std::min(low.y, place.y)};
        high = {std::max(high.x, place.x), std::max(high.y, place.y)};
    }
    stamp.clip = Around(low, high).Cut(state.clip);
    if (!stamp.clip.IsEmpty()) _stamps.push_back(std::move(stamp));
}

void FramePainter::Prepare(const Figure& figure, float times)
{
    // Takes the window's scale from the bottom state, so the prepared size does not depend on the
    // moves around the call.
    _drawings.figures.Prepare(figure, times * _states.front().turn.yy);
}

void FramePainter::Moving(const Area& area, const Figure& figure, float lean)
{
    const State& state = _states.back();
    const Vector2 corner = state.ToPixels({area.x, area.y});
    const Vector2 size(area.width * state.turn.xx, area.height * state.turn.yy);
    const unsigned alpha = To256(state.alpha);
    if (alpha == 0 || size.x < 1 || size.y < 1) return;

    // In pixels: a lean of 0.1 at a height of 200 moves the top by 20. The clip grows to the right
    // for a positive lean and to the left for a negative one.
    const float aside = lean * size.y;
    const Vector2 low = corner + Vector2(std::min(aside, 0.0f), 0), high = corner + size + Vector2(std::max(aside, 0.0f), 0);
    const PixelRect clip = Around(low - 1.0f, high + 1.0f).Cut(state.clip);  // scaled edges are blurred outwards
    if (clip.IsEmpty()) return;

    Prepare(figure, 1);
    const Vector2 scale = size / figure.canvas;
    const auto [bitmap, painted] = _drawings.figures.Get(figure, std::max(scale.x, scale.y), state.veil);
    // The bitmap was painted at `painted` pixels per canvas unit, so only the rest is left to
    // scale: for 1.5 wanted and 2 painted, 0.75.
    const Scaling scaling{corner + Vector2(aside, 0), scale / painted, lean};
    _stamps.push_back({.bitmap = bitmap, .scaling = scaling, .alpha = alpha, .clip = clip});
}

std::vector<Stamp> FramePainter::TakeStamps()
{
    if (_states.size() != 1) throw std::logic_error("Painter: a beginning without its End");
    // Moves the stamps out, which leaves the painter with none.
    return std::move(_stamps);
}
