#pragma once

#include <cstdint>
#include <vector>

#include "engine/Color.h"
#include "engine/Vector.h"

using CairoContext = struct _cairo;

// Whole pixels; the right and bottom ones lie outside.
struct PixelRect {
    int left = 0, top = 0, right = 0, bottom = 0;

    int Width() const { return right - left; }
    int Height() const { return bottom - top; }
    bool IsEmpty() const { return left >= right || top >= bottom; }
    PixelRect Cut(const PixelRect& other) const;   // what both have
    PixelRect Join(const PixelRect& other) const;  // the smallest that holds both
    bool Holds(const PixelRect& other) const;
    friend bool operator==(const PixelRect&, const PixelRect&) = default;
};

// How a bitmap that moves is laid: where the corner of its canvas comes to lie, how large its pixels are, and how far each
// row lies to the left of the one above.
struct Scaling {
    Vector2 corner{0, 0}, scale{0, 0};
    float lean = 0;
    friend bool operator==(const Scaling&, const Scaling&) = default;
};

// A drawn thing, ready to be laid on others: colours multiplied by their alpha, 0xaarrggbb.
class Bitmap {
public:
    // `place` is where it lies, seen from the point at which it is stamped.
    explicit Bitmap(const PixelRect& place);
    Bitmap(const PixelRect& place, std::vector<std::uint32_t> pixels);

    const PixelRect& Place() const { return _place; }
    std::size_t Bytes() const { return _pixels.size() * sizeof(std::uint32_t); }
    bool IsSolid() const { return _isSolid; }

    template <class Draw>
    void Paint(Draw draw);  // with a cairo context whose origin is the stamping point

    void Tint(Color color);  // each part of its colours times that of `color`
    void Veil(Color veil);   // mixes it into what is drawn

    // With an empty border, so that scaling finds a neighbour for each pixel that is drawn.
    Bitmap Trimmed() const;
    Bitmap Halved() const;  // of a trimmed one

    // Lays it on `target`, a picture `stride` pixels wide, within `clip`. Alpha goes to 256.
    void LayOn(std::uint32_t* target, int stride, int x, int y, const PixelRect& clip, unsigned alpha) const;
    void LayScaled(std::uint32_t* target, int stride, const Scaling& to, const PixelRect& clip, unsigned alpha) const;

private:
    CairoContext* Begin();
    void End(CairoContext* context);
    void FindRows();
    PixelRect Drawn() const;

    struct Row { int begin, solidBegin, solidEnd, end; };  // only what is seen is laid, and its middle just copied

    PixelRect _place;
    std::vector<std::uint32_t> _pixels;
    std::vector<Row> _rows;
    bool _isSolid = false;
};

template <class Draw>
void Bitmap::Paint(Draw draw)
{
    CairoContext* const context = Begin();
    draw(context);
    End(context);
}
