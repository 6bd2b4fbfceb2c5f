#pragma once

#include <cstdint>
#include <memory>
#include <string>
#include <unordered_map>
#include <variant>

#include "engine/draw/Bitmap.h"
#include "engine/draw/Figures.h"
#include "engine/draw/Painter.h"

// How what is drawn around its own origin is turned and scaled onto the pixels.
struct Turn {
    float xx = 1, yx = 0, xy = 0, yy = 1;

    Vector2 operator*(Vector2 place) const { return {xx * place.x + xy * place.y, yx * place.x + yy * place.y}; }
    Turn operator*(const Turn& inner) const;
    bool IsUpright() const { return yx == 0 && xy == 0 && xx > 0 && yy > 0; }
    friend bool operator==(const Turn&, const Turn&) = default;
};

// All that decides what a box, a text or a picture looks like, but not where it lies.
struct Drawing {
    struct Words { std::string text; TextLook look; bool operator==(const Words&) const = default; };
    struct Image { Sprite sprite; Color tint; bool isMirrored; bool operator==(const Image&) const = default; };

    std::variant<BoxLook, Words, Image> what;
    Vector2 size;
    Turn turn;
    Color veil{0, 0, 0, 0};
    friend bool operator==(const Drawing&, const Drawing&) = default;
};

// Keeps what has been drawn: an outlined word takes longer than a whole frame of ready ones.
class Drawings {
public:
    explicit Drawings(std::size_t mostBytes = 192 << 20) : _mostBytes(mostBytes) {}

    // None when nothing of it is seen within `clip`, with its origin at (x, y).
    std::shared_ptr<const Bitmap> Get(Drawing drawing, int x, int y, const PixelRect& clip);
    void BeginFrame() { ++_frame; }
    void ForgetPicture(const std::string& path);  // its file has changed
    std::size_t Bytes() const { return _bytes; }

    Figures figures;

private:
    struct Hash { std::size_t operator()(const Drawing& drawing) const; };
    struct Entry {
        PixelRect place;                       // as that of the bitmap
        std::shared_ptr<const Bitmap> bitmap;  // drawn as soon as it is seen
        std::int64_t lastFrame;

        std::size_t Bytes() const;
    };

    template <class Test>
    void Drop(Test test);

    std::size_t _mostBytes, _bytes = 0;
    std::int64_t _frame = 0;
    std::unordered_map<Drawing, Entry, Hash> _entries;
};
