#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <vector>

#include "engine/draw/Bitmap.h"

// One thing to draw on a frame: a bitmap, a scaled bitmap, a polygon, or a filled rectangle.
struct Stamp {
    std::shared_ptr<const Bitmap> bitmap{};
    int x = 0, y = 0;
    Scaling scaling{};               // if set, the bitmap is scaled, and x and y are ignored
    std::vector<Vector2> corners{};  // of a polygon
    unsigned alpha = 256;
    std::uint32_t color = 0;         // of a polygon or rectangle, premultiplied
    PixelRect clip{};                // the visible part; for a rectangle, all of it

    void LayOn(std::uint32_t* target, int stride, const PixelRect& part) const;
    PixelRect Place() const;
    bool Hides(const PixelRect& what) const;
    friend bool operator==(const Stamp&, const Stamp&) = default;
};

// The picture on the screen. Show redraws only what has changed.
class Frame {
public:
    Frame(int width, int height);

    int Width() const { return _width; }
    int Height() const { return _height; }
    const std::uint32_t* Pixels() const { return _pixels.data(); }  // 0xffrrggbb, row by row
    Color At(int x, int y) const;

    std::vector<PixelRect> Show(std::vector<Stamp> stamps);  // from back to front; returns what changed
    void SavePng(const std::string& path) const;  // throws std::system_error

private:
    std::vector<PixelRect> ChangesFor(const std::vector<Stamp>& stamps) const;
    void Draw(const PixelRect& part);
    void Lay(std::vector<Stamp>::const_iterator first, const PixelRect& part);

    int _width, _height;
    std::vector<std::uint32_t> _pixels;
    std::vector<Stamp> _stamps;
};
