#pragma once

#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/draw/Bitmap.h"
#include "engine/draw/Painter.h"

// Keeps what moves, painted once and in halving sizes, until its scene ends: painting it takes longer than a whole frame.
class Figures {
public:
    // A scale is the number of pixels to a unit of the figure's canvas.
    struct Painting { std::shared_ptr<const Bitmap> bitmap; float scale; };

    void Prepare(const Figure& figure, float scale);
    // The smallest that need not be enlarged, if there is one.
    Painting Get(const Figure& figure, float scale, Color veil);
    void Clear() { _sizes.clear(); }

private:
    struct Size {
        Painting painting;
        std::vector<std::pair<Color, std::shared_ptr<const Bitmap>>> veiled;
    };
    std::unordered_map<std::string, std::vector<Size>> _sizes;  // the largest first
};
