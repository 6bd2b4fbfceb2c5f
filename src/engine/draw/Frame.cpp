#include "engine/draw/Frame.h"

#include <cairo.h>

#include <algorithm>
#include <cerrno>
#include <system_error>

#include "engine/draw/Blend.h"

PixelRect Stamp::Place() const
{
    if (!bitmap) return clip;
    const PixelRect& place = bitmap->Place();
    return PixelRect{x + place.left, y + place.top, x + place.right, y + place.bottom}.Cut(clip);
}

bool Stamp::Hides(const PixelRect& what) const
{
    const bool isSolid = bitmap ? bitmap->IsSolid() && alpha >= 256 : color >> 24 == 0xff;
    return isSolid && Place().Holds(what);
}

Frame::Frame(int width, int height)
    : _width(width), _height(height),
      _pixels(static_cast<std::size_t>(width) * static_cast<std::size_t>(height), 0xff000000)
{
}

Color Frame::At(int x, int y) const
{
    return Color::Rgb(_pixels.at(static_cast<std::size_t>(y * _width + x)) & 0xffffff);
}

PixelRect Frame::Show(std::vector<Stamp> stamps)
{
    // What is new lies between the first and the last difference.
    const auto [newBegin, oldBegin] = std::mismatch(stamps.begin(), stamps.end(), _stamps.begin(), _stamps.end());
    const auto [newEnd, oldEnd] = std::mismatch(stamps.rbegin(), std::make_reverse_iterator(newBegin), _stamps.rbegin(),
                                                std::make_reverse_iterator(oldBegin));
    PixelRect changed;
    for (auto stamp = newBegin; stamp != newEnd.base(); ++stamp) changed = changed.Join(stamp->Place());
    for (auto stamp = oldBegin; stamp != oldEnd.base(); ++stamp) changed = changed.Join(stamp->Place());
    _stamps = std::move(stamps);
    changed = changed.Cut({0, 0, _width, _height});
    if (changed.IsEmpty()) return {};

    // What a solid one hides need not be laid.
    const auto covering = std::ranges::find_if(_stamps.rbegin(), _stamps.rend(),
                                               [&](const Stamp& stamp) { return stamp.Hides(changed); });
    if (covering == _stamps.rend()) Fill(changed, 0xff000000);
    for (auto stamp = covering == _stamps.rend() ? _stamps.begin() : covering.base() - 1; stamp != _stamps.end(); ++stamp) {
        const PixelRect seen = stamp->clip.Cut(changed);
        if (stamp->bitmap) stamp->bitmap->LayOn(_pixels.data(), _width, stamp->x, stamp->y, seen, stamp->alpha);
        else Fill(seen, stamp->color);
    }
    return changed;
}

void Frame::Fill(const PixelRect& area, std::uint32_t color)
{
    if (area.IsEmpty()) return;
    for (int y = area.top; y < area.bottom; ++y) Blend::Fill(&_pixels[y * _width + area.left], color, area.Width());
}

void Frame::SavePng(const std::string& path) const
{
    auto* const pixels = const_cast<unsigned char*>(reinterpret_cast<const unsigned char*>(_pixels.data()));
    cairo_surface_t* const surface =
        cairo_image_surface_create_for_data(pixels, CAIRO_FORMAT_RGB24, _width, _height, _width * 4);
    const cairo_status_t status = cairo_surface_write_to_png(surface, path.c_str());
    cairo_surface_destroy(surface);
    if (status != CAIRO_STATUS_SUCCESS)
        throw std::system_error(errno ? errno : EIO, std::generic_category(), path);
}
