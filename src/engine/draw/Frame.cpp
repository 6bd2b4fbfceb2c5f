#include "engine/draw/Frame.h"

#include <cairo.h>

#include <algorithm>
#include <atomic>
#include <cerrno>
#include <system_error>
#include <thread>

#include "engine/draw/Blend.h"
#include "engine/draw/ShapeDrawing.h"

void Stamp::LayOn(std::uint32_t* target, int stride, const PixelRect& part) const
{
    const PixelRect seen = clip.Cut(part);
    if (seen.IsEmpty()) return;
    if (scaling != Scaling()) return bitmap->LayScaled(target, stride, scaling, seen, alpha);
    if (bitmap) return bitmap->LayOn(target, stride, x, y, seen, alpha);
    if (!corners.empty()) return ShapeDrawing::Fill(target, stride, corners, color, seen);
    for (int line = seen.top; line < seen.bottom; ++line)
        Blend::Fill(target + static_cast<std::ptrdiff_t>(line) * stride + seen.left, color, seen.Width());
}

PixelRect Stamp::Place() const
{
    if (!bitmap || scaling != Scaling()) return clip;
    const PixelRect& place = bitmap->Place();
    return PixelRect{x + place.left, y + place.top, x + place.right, y + place.bottom}.Cut(clip);
}

bool Stamp::Hides(const PixelRect& what) const
{
    if (scaling != Scaling() || !corners.empty() || !Place().Holds(what)) return false;
    if (!bitmap) return color >> 24 == 0xff;
    return alpha >= 256 && bitmap->IsSolid({what.left - x, what.top - y, what.right - x, what.bottom - y});
}

Frame::Frame(int width, int height)
    : _width(width), _height(height),
      _pixels(static_cast<std::size_t>(width) * static_cast<std::size_t>(height), 0xff000000),
      _stamps{{.clip = {0, 0, width, height}}}  // unlike any real one, so that the first Show redraws everything
{
}

Color Frame::At(int x, int y) const
{
    return Color::Rgb(_pixels.at(static_cast<std::size_t>(y * _width + x)) & 0xffffff);
}

std::vector<PixelRect> Frame::Show(std::vector<Stamp> stamps)
{
    // Leave out what a full screen hides. Otherwise each step of a slug behind it would redraw that screen.
    const PixelRect all{0, 0, _width, _height};
    const auto screen = std::ranges::find_if(stamps.rbegin(), stamps.rend(),
                                             [&](const Stamp& stamp) { return stamp.Hides(all); });
    if (screen != stamps.rend()) stamps.erase(stamps.begin(), screen.base() - 1);

    auto changes = ChangesFor(stamps);
    _stamps = std::move(stamps);
    for (const PixelRect& part : changes) Draw(part);
    return changes;
}

// The places of stamps that are new or gone. The others are the same as before, in the same order.
std::vector<PixelRect> Frame::ChangesFor(const std::vector<Stamp>& stamps) const
{
    constexpr std::ptrdiff_t kNear = 2;  // from one frame to the next, few stamps come or go before another
    std::vector<PixelRect> changes;
    const auto add = [&](const Stamp& stamp) {
        PixelRect place = stamp.Place().Cut({0, 0, _width, _height});
        if (place.IsEmpty()) return;
        std::erase_if(changes, [&](const PixelRect& other) {
            const bool overlaps = !other.Cut(place).IsEmpty();
            if (overlaps) place = place.Join(other);
            return overlaps;
        });
        changes.push_back(place);
    };
    auto old = _stamps.begin();
    const auto at = [&](std::ptrdiff_t index) {
        return _stamps.begin() + std::clamp(index, old - _stamps.begin(), std::ssize(_stamps));
    };
    for (std::ptrdiff_t i = 0; i < std::ssize(stamps); ++i) {
        const auto end = at(i + kNear), same = std::find(at(i - kNear), end, stamps[i]);
        if (same == end) {
            add(stamps[i]);
            continue;
        }
        std::for_each(old, same, add);
        old = same + 1;
    }
    std::for_each(old, _stamps.end(), add);
    return changes;
}

void Frame::Draw(const PixelRect& part)
{
    // Start with the topmost stamp that hides everything below it.
    const auto covering = std::ranges::find_if(_stamps.rbegin(), _stamps.rend(),
                                               [&](const Stamp& stamp) { return stamp.Hides(part); });
    if (covering == _stamps.rend()) Stamp{.color = 0xff000000, .clip = part}.LayOn(_pixels.data(), _width, part);
    Lay(covering == _stamps.rend() ? _stamps.begin() : covering.base() - 1, part);
}

// Draws in bands, on several threads. The bands are low, so that all threads end at about the same time.
void Frame::Lay(std::vector<Stamp>::const_iterator first, const PixelRect& part)
{
    constexpr int kBand = 64;
    static const int threads = std::clamp(static_cast<int>(std::thread::hardware_concurrency()) / 2, 1, 4);
    std::atomic<int> next = part.top;
    const auto work = [&] {
        for (int top; (top = next.fetch_add(kBand)) < part.bottom;) {
            const PixelRect band{part.left, top, part.right, std::min(top + kBand, part.bottom)};
            for (auto stamp = first; stamp != _stamps.end(); ++stamp) stamp->LayOn(_pixels.data(), _width, band);
        }
    };
    std::vector<std::jthread> others;  // joined when this function returns
    try {
        for (int i = 1; i < threads && part.Height() > 4 * kBand; ++i) others.emplace_back(work);
    } catch (const std::system_error&) {
        // No more threads can be started: the present ones draw all bands.
    }
    work();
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
