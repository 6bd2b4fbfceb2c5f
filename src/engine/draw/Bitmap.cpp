#include "engine/draw/Bitmap.h"

#include <cairo.h>

#include <algorithm>
#include <cstring>

#include "engine/draw/Blend.h"

PixelRect PixelRect::Cut(const PixelRect& other) const
{
    return {std::max(left, other.left), std::max(top, other.top),
            std::min(right, other.right), std::min(bottom, other.bottom)};
}

PixelRect PixelRect::Join(const PixelRect& other) const
{
    if (IsEmpty()) return other;
    if (other.IsEmpty()) return *this;
    return {std::min(left, other.left), std::min(top, other.top),
            std::max(right, other.right), std::max(bottom, other.bottom)};
}

bool PixelRect::Holds(const PixelRect& other) const
{
    return left <= other.left && top <= other.top && right >= other.right && bottom >= other.bottom;
}

Bitmap::Bitmap(const PixelRect& place) : _place(place)
{
    if (place.IsEmpty()) _place.right = _place.left, _place.bottom = _place.top;
    _pixels.resize(static_cast<std::size_t>(_place.Width()) * static_cast<std::size_t>(_place.Height()));
}

cairo_t* Bitmap::Begin()
{
    cairo_surface_t* const surface =
        cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(_pixels.data()), CAIRO_FORMAT_ARGB32,
                                            _place.Width(), _place.Height(), _place.Width() * 4);
    cairo_t* const context = cairo_create(surface);
    cairo_surface_destroy(surface);
    cairo_translate(context, -_place.left, -_place.top);
    return context;
}

void Bitmap::End(cairo_t* context)
{
    cairo_surface_flush(cairo_get_target(context));
    cairo_destroy(context);

    const int width = _place.Width();
    _rows.clear();
    _isSolid = width > 0;
    for (int y = 0; y < _place.Height(); ++y) {
        const std::uint32_t* const row = _pixels.data() + static_cast<std::ptrdiff_t>(y) * width;
        Row found{0, 0, 0, width};
        while (found.begin < width && row[found.begin] == 0) ++found.begin;
        while (found.end > found.begin && row[found.end - 1] == 0) --found.end;

        const auto isSolid = [](std::uint32_t pixel) { return pixel >> 24 == 0xff; };
        const auto* const begin = std::find_if(row + found.begin, row + found.end, isSolid);
        found.solidBegin = static_cast<int>(begin - row);
        found.solidEnd = static_cast<int>(std::find_if_not(begin, row + found.end, isSolid) - row);
        _isSolid = _isSolid && found.solidEnd - found.solidBegin == width;
        _rows.push_back(found);
    }
}

void Bitmap::Tint(Color color)
{
    const auto factor = [](float part) { return static_cast<std::uint32_t>(std::clamp(part, 0.0f, 1.0f) * 256); };
    const std::uint32_t red = factor(color.r), green = factor(color.g), blue = factor(color.b);
    for (std::uint32_t& pixel : _pixels)
        pixel = (pixel & 0xff000000) | ((pixel >> 16 & 0xff) * red >> 8) << 16 | ((pixel >> 8 & 0xff) * green >> 8) << 8 |
                (pixel & 0xff) * blue >> 8;
}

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
        const int solidBegin = std::clamp(row.solidBegin, begin, end), solidEnd = std::clamp(row.solidEnd, solidBegin, end);
        Blend::Over(to + begin, from + begin, solidBegin - begin);
        std::memcpy(to + solidBegin, from + solidBegin, static_cast<std::size_t>(solidEnd - solidBegin) * 4);
        Blend::Over(to + solidEnd, from + solidEnd, end - solidEnd);
    }
}
