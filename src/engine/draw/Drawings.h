#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <unordered_map>
#include <variant>

#include "engine/draw/Bitmap.h"
#include "engine/draw/Figures.h"
#include "engine/draw/Painter.h"

// A 2 × 2 matrix that rotates and scales units to pixels.
struct Turn {
    float xx = 1, yx = 0, xy = 0, yy = 1;

    Vector2 operator*(Vector2 place) const { return {xx * place.x + xy * place.y, yx * place.x + yy * place.y}; }
    Turn operator*(const Turn& inner) const;
    bool IsUpright() const { return yx == 0 && xy == 0 && xx > 0 && yy > 0; }
    friend bool operator==(const Turn&, const Turn&) = default;
};

// All that determines the look of a box, a text or a picture, but not its place: the key of the cache.
struct Drawing {
    struct Words { std::string text; TextLook look; bool operator==(const Words&) const = default; };
    struct Image { Sprite sprite; Color tint; bool isMirrored; bool operator==(const Image&) const = default; };

    std::variant<BoxLook, Words, Image> what;
    Vector2 size;
    Turn turn;
    Color veil{0, 0, 0, 0};
    friend bool operator==(const Drawing&, const Drawing&) = default;
};

// A cache of drawn bitmaps: drawing one outlined word takes longer than a whole frame of cached ones.
class Drawings {
public:
    explicit Drawings(std::size_t mostBytes = 192 << 20) : _mostBytes(mostBytes) {}

    // Null if nothing of it is visible within `clip` when its origin is at (x, y).
    std::shared_ptr<const Bitmap> Get(Drawing drawing, int x, int y, const PixelRect& clip);
    void BeginFrame() { ++_frame; }
    void ForgetPicture(const std::string& path);  // its file has changed
    std::size_t Bytes() const { return _bytes; }

    Figures figures;

private:
    struct Hash { std::size_t operator()(const Drawing& drawing) const; };
    struct Entry {
        PixelRect place;                       // the largest that the bitmap can have, known before it is drawn
        std::shared_ptr<const Bitmap> bitmap;  // null until it is first visible
        std::int64_t lastFrame;

        std::size_t Bytes() const;
    };

    template <class Test>
    void Drop(Test test);

    std::size_t _mostBytes, _bytes = 0;
    std::int64_t _frame = 0;
    std::unordered_map<Drawing, Entry, Hash> _entries;
};
