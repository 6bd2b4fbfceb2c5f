#pragma once

#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/draw/Bitmap.h"
#include "engine/draw/Painter.h"

class Drawings;

// A cache of moving figures, each painted once and stored in halved sizes until the scene ends: painting is slow.
class Figures {
public:
    // `scale` is in pixels per unit of the figure's canvas.
    struct Painting { std::shared_ptr<const Bitmap> bitmap; float scale; };

    void Prepare(const Figure& figure, float scale);
    // The smallest size that need not be enlarged, or else the largest. Throws if the figure has not been prepared.
    Painting Get(const Figure& figure, float scale, Color veil);
    void Clear() { _sizes.clear(), _parts = nullptr; }

private:
    struct Size {
        Painting painting;
        std::vector<std::pair<Color, std::shared_ptr<const Bitmap>>> veiled;
    };
    std::unordered_map<std::string, std::vector<Size>> _sizes;  // the largest first
    std::shared_ptr<Drawings> _parts;  // shared by figures, such as a slug with its eyes open and with its eyes closed
};
