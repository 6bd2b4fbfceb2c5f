#pragma once

#include <memory>
#include <string>

#include "engine/Color.h"
#include "engine/Vector.h"

// A place on the screen: y goes down from the top left, in units of the 640 × 1136 window.
struct Area { float x = 0, y = 0, width = 0, height = 0; };

// A picture by its path below assets/Pictures, without ending. Keeps its name; `if (sprite)` asks whether it has one.
class Sprite {
public:
    Sprite() = default;
    explicit Sprite(std::string path) : _path(std::move(path)) {}
    const std::string& Path() const { return _path; }
    std::string Name() const { return _path.substr(_path.rfind('/') + 1); }
    explicit operator bool() const { return !_path.empty(); }
    friend bool operator==(const Sprite&, const Sprite&) = default;

private:
    std::string _path;
};

enum class BoxShape {
    Round,        // a rectangle with round corners
    Leaf,         // top left and bottom right corners round, the others 8
    FrillBelow,   // a wooden bar, its lower edge wavy
    FrillAbove,
    Ellipse,
    Trail,        // a slime trail: gauges, dividers
};

// How a box looks, whatever stands on it.
struct BoxLook {
    BoxShape shape = BoxShape::Round;
    Color face{}, edge{}, lip{}, shine{};
    float radius = 0, edgeWidth = 0;
    float lipHeight = 0;     // a button's thick lower side
    float shineWidth = 0;    // a lighter line below the top edge
    float shadow = 0;        // how far below the box its shadow falls
};

enum class HorizontalAlign { Left, Center, Right };
enum class VerticalAlign { Top, Middle, Bottom };

struct TextLook {
    float size = 24;
    bool isBold = false;
    Color color;
    Color outline;
    float outlineWidth = 0;      // in parts of the letter's size
    float lineHeight = 0;        // 0: 1.3 letters
    HorizontalAlign horizontal = HorizontalAlign::Left;
    VerticalAlign vertical = VerticalAlign::Middle;
    bool breaksLines = false;    // else it shrinks to fit, down to `smallest`
    float smallest = 18;
};

// What canvases are drawn with. Texts may hold marks: <color=#d03f3d>, <size=30>, <space=20>, <voffset=5>, and their ends.
class Painter {
public:
    virtual ~Painter() = default;

    virtual void Box(const Area& area, const BoxLook& look) = 0;
    virtual void Text(const Area& area, const std::string& text, const TextLook& look) = 0;
    virtual void Picture(const Area& area, const Sprite& sprite, Color tint, bool isMirrored = false) = 0;
    virtual void Fill(const Area& area, Color color) = 0;

    // What is painted until the matching End is moved and scaled, clipped, or paler.
    virtual void BeginMove(Vector2 offset, Vector2 scale, float degrees, Vector2 around) = 0;
    virtual void BeginClip(const Area& area) = 0;
    virtual void BeginAlpha(float alpha) = 0;
    virtual void End() = 0;
};

// The size that a text takes, by a fixed measure that no font changes: a wide letter is as wide as high, others half.
// Marks count nothing. With a width, lines break as Japanese does.
Vector2 MeasureText(const std::string& text, const TextLook& look, float width = 0);
