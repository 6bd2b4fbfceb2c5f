/*
 * Paints a figure once at the largest scale needed and derives a chain of halved bitmaps from it.
 * Prepare has to run before Get, which picks from the chain and adds veiled copies when asked.
 * Both use the figure's key alone to find it, so figures that look different need different keys.
 */
#include "engine/draw/Figures.h"

#include <algorithm>
#include <cmath>

#include "engine/draw/FramePainter.h"

namespace {
constexpr int kSmallest = 8;  // pixels high
constexpr std::size_t kMostBytesOfParts = 16 << 20;

Bitmap Paint(const Figure& figure, float scale, Drawings& parts)
{
    const auto whole = [=](float length) { return static_cast<int>(std::ceil(length * scale)); };
    const PixelRect canvas{0, 0, whole(figure.canvas.x), whole(figure.canvas.y)};
    FramePainter painter(parts, canvas, scale);
    figure.paint(painter);

    const auto stamps = painter.TakeStamps();
    PixelRect drawn;
    for (const Stamp& stamp : stamps) drawn = drawn.Join(stamp.Place());
    std::vector<std::uint32_t> pixels(static_cast<std::size_t>(drawn.Width() * drawn.Height()));
    std::uint32_t* const corner = pixels.data() - drawn.top * drawn.Width() - drawn.left;  // where the canvas would begin
    for (const Stamp& stamp : stamps) stamp.LayOn(corner, drawn.Width(), drawn);
    return Bitmap(drawn, std::move(pixels)).Trimmed(1);
}
}

void Figures::Prepare(const Figure& figure, float scale)
{
    auto& sizes = _sizes[figure.key];
    // A smaller scale is served by the chain as it is; a larger one rebuilds it and loses the
    // veiled copies.
    if (!sizes.empty() && sizes.front().painting.scale >= scale) return;

    sizes.clear();
    if (!_parts) _parts = std::make_shared<Drawings>(kMostBytesOfParts);
    auto bitmap = std::make_shared<const Bitmap>(Paint(figure, scale, *_parts));
    sizes.push_back({{bitmap, scale}, {}});
    while (bitmap->Place().Height() > kSmallest) {
        bitmap = std::make_shared<const Bitmap>(bitmap->Halved());
        sizes.push_back({{bitmap, scale /= 2}, {}});
    }
}

Figures::Painting Figures::Get(const Figure& figure, float scale, Color veil)
{
    auto& sizes = _sizes.at(figure.key);
    // With scales 2, 1 and 0.5, a request for 0.7 finds 0.5 and steps back to 1. A request for 3
    // finds the first, which has nothing before it.
    const auto smaller = std::ranges::find_if(sizes, [=](const Size& size) { return size.painting.scale < scale; });
    Size& size = smaller == sizes.begin() ? *smaller : *std::prev(smaller);
    if (veil.a == 0) return size.painting;

    auto found = std::ranges::find(size.veiled, veil, [](const auto& each) { return each.first; });
    if (found == size.veiled.end()) {
        // Veils a copy, as the plain bitmap is still needed for other veils.
        const auto bitmap = std::make_shared<Bitmap>(*size.painting.bitmap);
        bitmap->Veil(veil);
        found = size.veiled.insert(found, {veil, bitmap});
    }
    return {found->second, size.painting.scale};
}
