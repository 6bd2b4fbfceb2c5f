/*
 * Fills one polygon in the caller's pixels through a temporary cairo surface that starts at the
 * corner of `clip`, which is why the corners are shifted by that origin first.
 */
#include "engine/draw/ShapeDrawing.h"

#include <cairo.h>

#include <algorithm>

void ShapeDrawing::Fill(std::uint32_t* target, int stride, std::span<const Vector2> corners, std::uint32_t color,
                        const PixelRect& clip)
{
    // The surface is only the part within `clip`, so that cairo does not process the rest.
    std::uint32_t* const first = target + static_cast<std::ptrdiff_t>(clip.top) * stride + clip.left;
    // `stride` counts pixels, while cairo wants bytes.
    cairo_surface_t* const surface =
        cairo_image_surface_create_for_data(reinterpret_cast<unsigned char*>(first), CAIRO_FORMAT_ARGB32, clip.Width(),
                                            clip.Height(), stride * 4);
    cairo_t* const context = cairo_create(surface);
    // The context holds its own reference, so the surface lives until the context is destroyed.
    cairo_surface_destroy(surface);

    const auto within = [](float place) { return std::clamp(place, -4e6f, 4e6f); };  // cairo's limit
    const Vector2 origin(clip.left, clip.top);
    for (const Vector2 corner : corners)
        cairo_line_to(context, within(corner.x - origin.x), within(corner.y - origin.y));
    const double alpha = color >> 24;
    // cairo wants colours that are not premultiplied: red 0x40 with alpha 0x80 becomes 64 / 128 =
    // 0.5.
    const auto part = [&](int shift) { return (color >> shift & 0xff) / alpha; };
    cairo_set_source_rgba(context, part(16), part(8), part(0), alpha / 255);
    cairo_fill(context);
    cairo_destroy(context);
}
