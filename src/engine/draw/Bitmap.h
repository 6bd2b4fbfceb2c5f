#pragma once

#include <cstdint>
#include <vector>

#include "engine/Color.h"
#include "engine/Vector.h"

using CairoContext = struct _cairo;

// A rectangle of pixels; `right` and `bottom` are exclusive.
struct PixelRect {
    int left = 0, top = 0, right = 0, bottom = 0;

    int Width() const { return right - left; }
    int Height() const { return bottom - top; }
    bool IsEmpty() const { return left >= right || top >= bottom; }
    PixelRect Cut(const PixelRect& other) const;   // the intersection
    PixelRect Join(const PixelRect& other) const;  // the smallest rectangle around both
    bool Holds(const PixelRect& other) const;
    friend bool operator==(const PixelRect&, const PixelRect&) = default;
};

// How a bitmap is drawn scaled: the place of its canvas's top left corner, the size of its pixels, and how far each
// target row is shifted to the left of the one above.
struct Scaling {
    Vector2 corner{0, 0}, scale{0, 0};
    float lean = 0;
    friend bool operator==(const Scaling&, const Scaling&) = default;
};

// A drawn image. Its pixels are 0xaarrggbb, premultiplied by alpha.
class Bitmap {
public:
    // `place` is its rectangle, relative to the point (x, y) of LayOn.
    explicit Bitmap(const PixelRect& place);
    Bitmap(const PixelRect& place, std::vector<std::uint32_t> pixels);

    const PixelRect& Place() const { return _place; }
    std::size_t Bytes() const { return _pixels.size() * sizeof(std::uint32_t); }
    bool IsSolid(const PixelRect& part) const;  // whether all of that part is opaque; it lies within Place()

    // Calls draw(context) with a cairo context that has this point as origin. Cuts off empty edges, so Place() may become
    // smaller. Call it only once.
    template <class Draw>
    void Paint(Draw draw);

    void Tint(Color color);  // multiplies its colours by `color`
    void Veil(Color veil);   // mixes `veil` into the colours of what is drawn

    // Cut down to what is drawn, with an empty border. LayScaled needs a border of 1.
    Bitmap Trimmed(int border) const;
    Bitmap Halved() const;  // at half the size; needs a border of 1

    // Draws it on `target`, an image with `stride` pixels in a row, within `clip`. `alpha` is from 0 to 256.
    void LayOn(std::uint32_t* target, int stride, int x, int y, const PixelRect& clip, unsigned alpha) const;
    void LayScaled(std::uint32_t* target, int stride, const Scaling& to, const PixelRect& clip, unsigned alpha) const;

private:
    CairoContext* Begin();
    void End(CairoContext* context);
    void FindRows();
    template <class Change>
    void ChangeDrawn(Change change);  // calls change(pixel) for the drawn part of each row
    PixelRect Drawn() const;

    struct Row { int begin, solidBegin, solidEnd, end; };  // the visible part, and the opaque part within it

    PixelRect _place;
    std::vector<std::uint32_t> _pixels;
    std::vector<Row> _rows;
};

template <class Draw>
void Bitmap::Paint(Draw draw)
{
    CairoContext* const context = Begin();
    draw(context);
    End(context);
}
