/*
 * Holds pictures as premultiplied 32-bit pixels and lays them on a target, either as they are or
 * scaled. A drawing starts with `Begin`, goes through cairo and finishes with `End`, which trims
 * it to what was drawn; finished pixels can also be passed to the constructor. Both ways lead to
 * `FindRows`, which notes where each row is drawn and where it is opaque. The other methods rely
 * on these notes to skip empty pixels and to copy opaque ones, so the notes must match the pixels.
 */
#include "engine/draw/Bitmap.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>
#include <cstring>
#include <functional>
#include <iterator>

#include "engine/draw/Blend.h"

// Rectangles that do not meet give a result whose right is left of its left, or whose bottom is
// above its top. Loops from one edge to the other then do nothing.
PixelRect PixelRect::Cut(const PixelRect& other) const
{
    return {std::max(left, other.left), std::max(top, other.top),
            std::min(right, other.right), std::min(bottom, other.bottom)};
}

PixelRect PixelRect::Join(const PixelRect& other) const
{
    // Empty rectangles are left out, as their position would otherwise stretch the result. `Drawn`
    // relies on this when it starts with an empty one.
    if (other.IsEmpty()) return *this;
    if (IsEmpty()) return other;
    return {std::min(left, other.left), std::min(top, other.top),
            std::max(right, other.right), std::max(bottom, other.bottom)};
}

bool PixelRect::Holds(const PixelRect& other) const
{
    return left <= other.left && top <= other.top && right >= other.right && bottom >= other.bottom;
}

namespace {
// The canvas for the next drawing. Drawings leave most of it empty, so wiping it is faster than allocating a new one.
thread_local std::vector<std::uint32_t> canvas;
constexpr std::size_t kLargestCanvas = 1 << 20;  // in pixels; a larger drawing keeps its canvas
}

Bitmap::Bitmap(const PixelRect& place) : _place(place)
{
    // Keeps negative sizes out of the products of width and height. The pixels themselves come in
    // `Begin`.
    if (place.IsEmpty()) _place.right = _place.left, _place.bottom = _place.top;
}

// `pixels` must hold width times height values, row by row without gaps; `FindRows` reads that
// many unchecked.
Bitmap::Bitmap(const PixelRect& place, std::vector<std::uint32_t> pixels) : _place(place), _pixels(std::move(pixels))
{
    FindRows();
}

// Borrows this thread's canvas, which is all zero between drawings, so cairo starts on a
// transparent picture. Each call needs an `End` with the same context; until then `_pixels` must
// not be resized, as cairo draws straight into its memory.
cairo_t* Bitmap::Begin()
{
    const std::size_t size = static_cast<std::size_t>(_place.Width()) * static_cast<std::size_t>(_place.Height());
    _pixels.swap(canvas);
    if (_pixels.size() < size) _pixels.resize(size);
    cairo_surface_t* const surface =
        cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(_pixels.data()), CAIRO_FORMAT_ARGB32,
                                            _place.Width(), _place.Height(), _place.Width() * 4);
    cairo_t* const context = cairo_create(surface);
    // The context holds its own reference to the surface, which lives until `End` destroys the
    // context.
    cairo_surface_destroy(surface);
    // Lets callers draw in the coordinates of `_place` rather than from zero.
    cairo_translate(context, -_place.left, -_place.top);
    return context;
}

void Bitmap::End(cairo_t* context)
{
    // Cairo may hold back drawing until a flush, and `FindRows` is about to read the pixels.
    cairo_surface_flush(cairo_get_target(context));
    cairo_destroy(context);
    FindRows();
    if (_pixels.size() > kLargestCanvas) return;
    // The order matters: copy the drawn part, wipe the canvas within the rows just found, hand it
    // back to the thread. Without the wipe, the next drawing would start on top of this one.
    Bitmap drawn = Trimmed(0);
    ChangeDrawn([](std::uint32_t) { return 0; });
    _pixels.swap(canvas);
    *this = std::move(drawn);
}

namespace {
// Like std::find_if, but tests sixteen pixels at once.
template <class Pixel, class Test>
Pixel Find(Pixel from, Pixel end, Test test)
{
    // The inner loop has no early exit, which lets a compiler use vector instructions. The search
    // at the end finds the exact pixel in the block with a match, or among the last few.
    constexpr int kAtOnce = 16;
    for (; end - from >= kAtOnce; from += kAtOnce) {
        bool isAny = false;
        for (int i = 0; i < kAtOnce; ++i) isAny |= test(from[i]);
        if (isAny) break;
    }
    return std::find_if(from, end, test);
}
}

// Alphas 0, 80, 255, 255, 40, 0 give the row {1, 2, 4, 5}. Just the first opaque run is noted;
// later ones count as translucent, which is slower to lay but looks the same. Without an opaque
// pixel, both solid bounds equal the end. Empty rows keep their initial value.
void Bitmap::FindRows()
{
    const auto isDrawn = [](std::uint32_t pixel) { return pixel != 0; };
    const auto isSolid = [](std::uint32_t pixel) { return pixel >> 24 == 0xff; };
    const int width = _place.Width();
    _rows.assign(static_cast<std::size_t>(_place.Height()), {});
    const std::uint32_t* left = _pixels.data();
    for (Row& row : _rows) {
        const std::uint32_t* const right = left + width;
        const auto* const begin = Find(left, right, isDrawn);
        const auto* const end =
            Find(std::make_reverse_iterator(right), std::make_reverse_iterator(begin), isDrawn).base();
        const auto* const solidBegin = Find(begin, end, isSolid);
        const auto* const solidEnd = Find(solidBegin, end, std::not_fn(isSolid));
        const auto column = [left](const std::uint32_t* pixel) { return static_cast<int>(pixel - left); };
        if (begin != end) row = {column(begin), column(solidBegin), column(solidEnd), column(end)};
        left = right;
    }
}

// `part` must lie within the bitmap's height, as rows are looked up unchecked.
bool Bitmap::IsSolid(const PixelRect& part) const
{
    const auto first = _rows.begin() + (part.top - _place.top);
    return std::all_of(first, first + part.Height(), [&](const Row& row) {
        return row.solidBegin <= part.left - _place.left && row.solidEnd >= part.right - _place.left;
    });
}

// Does not update `_rows`, so a change must keep drawn pixels drawn and opaque ones opaque, unless
// the rows are thrown away afterwards, as in `End`.
template <class Change>
void Bitmap::ChangeDrawn(Change change)
{
    std::uint32_t* pixels = _pixels.data();
    for (const Row& row : _rows) {
        std::transform(pixels + row.begin, pixels + row.end, pixels + row.begin, change);
        pixels += _place.Width();
    }
}

void Bitmap::Tint(Color color)
{
    // A part of 1 becomes 256, so that it leaves a channel exact: 200 * 256 >> 8 is 200, and a
    // part of 0.5 gives 100. The alpha of `color` is not used.
    const auto factor = [](float part) { return static_cast<std::uint32_t>(std::clamp(part, 0.0f, 1.0f) * 256); };
    const std::uint32_t red = factor(color.r), green = factor(color.g), blue = factor(color.b);
    ChangeDrawn([=](std::uint32_t pixel) {
        return (pixel & 0xff000000) | ((pixel >> 16 & 0xff) * red >> 8) << 16 |
               ((pixel >> 8 & 0xff) * green >> 8) << 8 | (pixel & 0xff) * blue >> 8;
    });
}

void Bitmap::Veil(Color veil)
{
    const auto part = [&](float value) { return static_cast<std::uint32_t>(value * veil.a * 255); };
    const std::uint32_t color = part(veil.r) << 16 | part(veil.g) << 8 | part(veil.b), rest = 256 - part(1);
    ChangeDrawn([=](std::uint32_t pixel) {
        const std::uint32_t alpha = pixel >> 24;
        // The veil is weighted by the pixel's own alpha, to keep soft edges soft. Adding `alpha >>
        // 7` turns 255 into 256, the full weight, while 0 stays 0.
        const std::uint32_t mixed = Blend::Scale(pixel, rest) + Blend::Scale(color, alpha + (alpha >> 7));
        return alpha << 24 | (mixed & 0xffffff);
    });
}

PixelRect Bitmap::Drawn() const
{
    PixelRect drawn;
    for (int y = 0; y < _place.Height(); ++y) {
        const Row& row = _rows[static_cast<std::size_t>(y)];
        drawn = drawn.Join({_place.left + row.begin, _place.top + y, _place.left + row.end, _place.top + y + 1});
    }
    return drawn;
}

// With a border of 1, a drawing from column 10 to 20 gets a place from 9 to 21. The border pixels
// stay transparent.
Bitmap Bitmap::Trimmed(int border) const
{
    const PixelRect drawn = Drawn();
    const PixelRect place{drawn.left - border, drawn.top - border, drawn.right + border, drawn.bottom + border};
    std::vector<std::uint32_t> pixels(static_cast<std::size_t>(place.Width() * place.Height()));
    for (int y = drawn.top; y < drawn.bottom; ++y) {
        const auto from = _pixels.begin() + (y - _place.top) * _place.Width() + drawn.left - _place.left;
        std::copy_n(from, drawn.Width(), pixels.begin() + (y - place.top) * place.Width() + border);
    }
    return {place, std::move(pixels)};
}

// Only whole blocks of 2 x 2 pixels at even coordinates are averaged. A place from 3 to 10 gives
// columns 2 to 5, read from 4 to 10; column 3 is dropped, so it should be a transparent border.
// The result gets a new border of its own.
Bitmap Bitmap::Halved() const
{
    // The border is read, too: the drawing may begin or end in the middle of a halved pixel.
    const PixelRect drawn{(_place.left + 1) >> 1, (_place.top + 1) >> 1, _place.right >> 1, _place.bottom >> 1};
    const PixelRect place{drawn.left - 1, drawn.top - 1, drawn.right + 1, drawn.bottom + 1};
    std::vector<std::uint32_t> pixels(static_cast<std::size_t>(place.Width() * place.Height()));
    for (int y = drawn.top; y < drawn.bottom; ++y) {
        const std::uint32_t* const upper =
            _pixels.data() + (2 * y - _place.top) * _place.Width() + 2 * drawn.left - _place.left;
        const std::uint32_t* const lower = upper + _place.Width();
        std::uint32_t* const to = pixels.data() + (y - place.top) * place.Width() + 1;
        for (int x = 0; x < drawn.Width(); ++x)
            to[x] = Blend::Mean(upper[2 * x], upper[2 * x + 1], lower[2 * x], lower[2 * x + 1]);
    }
    return {place, std::move(pixels)};
}

// `stride` counts pixels, not bytes, and an `alpha` of 256 means full strength. `clip` must lie
// within the target, as nothing else limits the writing.
void Bitmap::LayOn(std::uint32_t* target, int stride, int x, int y, const PixelRect& clip, unsigned alpha) const
{
    x += _place.left;
    y += _place.top;
    const PixelRect seen = PixelRect{x, y, x + _place.Width(), y + _place.Height()}.Cut(clip);
    for (int line = seen.top; line < seen.bottom; ++line) {
        const Row& row = _rows[static_cast<std::size_t>(line - y)];
        const int begin = std::max(row.begin, seen.left - x), end = std::min(row.end, seen.right - x);
        if (begin >= end) continue;

        const std::uint32_t* const from = _pixels.data() + static_cast<std::ptrdiff_t>(line - y) * _place.Width();
        std::uint32_t* const to = target + static_cast<std::ptrdiff_t>(line) * stride + x;
        if (alpha < 256) {
            Blend::PaleOver(to + begin, from + begin, end - begin, alpha);
            continue;
        }
        // Splits the row into blended, copied and blended parts. For the row {2, 5, 9, 12} clipped
        // to begin at 6, the first part is empty, 6 to 9 is copied and 9 to 12 blended. The clamps
        // need begin < end, which the test above ensures.
        const int solidBegin = std::clamp(row.solidBegin, begin, end), solidEnd = std::clamp(row.solidEnd, solidBegin, end);
        Blend::Over(to + begin, from + begin, solidBegin - begin);
        std::memcpy(to + solidBegin, from + solidBegin, static_cast<std::size_t>(solidEnd - solidBegin) * 4);
        Blend::Over(to + solidEnd, from + solidEnd, end - solidEnd);
    }
}

namespace {
// Returns `count` pixels interpolated between two rows of `pixels`; `below`, from 0 to 256, is the weight of the
// second. They start at `column` and are `step` apart, in 65536ths of a column. Valid until this thread's next call.
const std::uint32_t* MixRows(const std::uint32_t* pixels, int width, std::uint16_t below, std::int64_t column,
                             std::int64_t step, int count)
{
    thread_local std::vector<std::uint16_t> rooms;  // colour channels, each with room for a multiplication
    thread_local std::vector<std::uint32_t> drawn;
    // Leaves room for a right-hand neighbour, so `width` must be at least 2.
    const auto first = std::min<std::int64_t>(column >> 16, width - 2);
    const auto last = std::min<std::int64_t>(((column + step * count) >> 16) + 1, width - 1);
    const std::int64_t mixedParts = (last - first + 1) * 4, drawnParts = count * 4;
    rooms.resize(static_cast<std::size_t>(mixedParts + drawnParts));
    drawn.resize(static_cast<std::size_t>(count));

    std::uint16_t* const mixed = rooms.data();
    const auto* const upper = reinterpret_cast<const std::uint8_t*>(pixels + first);
    const auto* const lower = reinterpret_cast<const std::uint8_t*>(pixels + first + width);
    const std::uint16_t above = 256 - below;
    for (std::int64_t i = 0; i < mixedParts; ++i)
        mixed[i] = static_cast<std::uint16_t>(upper[i] * above + lower[i] * below) >> 8;

    std::uint16_t* const stretched = mixed + mixedParts;
    for (std::int64_t x = 0; x < count; ++x, column += step) {
        std::uint64_t pair[2];
        std::memcpy(pair, mixed + (std::min<std::int64_t>(column >> 16, width - 2) - first) * 4, sizeof(pair));
        // Interpolates four channels at once, each in 16 bits of the number. Borrows between them
        // cancel out, as each final sum is at most 255 * 256. The shift leaves bits of the next
        // channel in each upper byte, which the cast to 8 bits below removes.
        const std::uint64_t pixel = ((pair[0] << 8) + (pair[1] - pair[0]) * (column >> 8 & 0xff)) >> 8;
        std::memcpy(stretched + x * 4, &pixel, sizeof(pixel));
    }
    auto* const parts = reinterpret_cast<std::uint8_t*>(drawn.data());
    for (std::int64_t i = 0; i < drawnParts; ++i) parts[i] = static_cast<std::uint8_t>(stretched[i]);
    return drawn.data();
}
}

void Bitmap::LayScaled(std::uint32_t* target, int stride, const Scaling& to, const PixelRect& clip,
                       unsigned alpha) const
{
    const int width = _place.Width();
    for (int y = clip.top; y < clip.bottom; ++y) {
        // The centre of each target pixel lies between two rows and two columns of this bitmap.
        const float down = static_cast<float>(y) + 0.5f - to.corner.y;
        // At scale 2 with corner and top at 0, target row 3 has its centre at 3.5 and gives 1.25:
        // row 1 with a quarter of row 2, a weight of 64.
        const float place = down / to.scale.y - 0.5f - static_cast<float>(_place.top);
        // Both rows must exist, so the outer half of the edge pixels is not painted; a transparent
        // border hides that.
        if (place < 0 || place >= static_cast<float>(_place.Height() - 1)) continue;
        const int line = static_cast<int>(place);
        const Row &upper = _rows[static_cast<std::size_t>(line)], &lower = _rows[static_cast<std::size_t>(line) + 1];
        const int firstDrawn = std::min(upper.begin, lower.begin), lastDrawn = std::max(upper.end, lower.end);
        if (lastDrawn == 0) continue;

        const float left = to.corner.x - to.lean * down + static_cast<float>(_place.left) * to.scale.x;
        const auto columnAt = [&](int own) {  // first target column right of the centre of `own`
            const float column = std::ceil(left + (static_cast<float>(own) + 0.5f) * to.scale.x - 0.5f);
            // Clamped while still a float, as converting a value beyond the range of int is
            // undefined.
            return static_cast<int>(std::clamp(column, static_cast<float>(clip.left), static_cast<float>(clip.right)));
        };
        // One column more on each side, because interpolation spreads a drawn pixel towards its
        // neighbours. A bitmap one column wide gives begin == end and is skipped, which keeps
        // `MixRows` within its limits.
        const int begin = columnAt(std::max(0, firstDrawn - 1)), end = columnAt(std::min(width - 1, lastDrawn));
        if (begin >= end) continue;

        // The way back from target to bitmap: at scale 2 and left 0, column 3 starts at 1.25,
        // passed on as 81920 with a step of 32768.
        const float start = (static_cast<float>(begin) + 0.5f - left) / to.scale.x - 0.5f;
        const std::uint32_t* const drawn =
            MixRows(&_pixels[static_cast<std::size_t>(line) * static_cast<std::size_t>(width)], width,
                    static_cast<std::uint16_t>((place - static_cast<float>(line)) * 256),
                    std::max<std::int64_t>(0, static_cast<std::int64_t>(start * 65536)),
                    static_cast<std::int64_t>(65536 / to.scale.x), end - begin);
        std::uint32_t* const row = target + static_cast<std::ptrdiff_t>(y) * stride + begin;
        if (alpha < 256) Blend::PaleOver(row, drawn, end - begin, alpha);
        else Blend::Over(row, drawn, end - begin);
    }
}
