#pragma once

#include <functional>
#include <span>
#include <string>

#include "engine/Color.h"
#include "engine/Vector.h"
#include "engine/draw/Sprite.h"

// A place on the screen: y goes down from the top left, in units of the 640 × 1136 window.
struct Area {
    float x = 0, y = 0, width = 0, height = 0;
    friend bool operator==(const Area&, const Area&) = default;
};

enum class BoxShape {
    Round,        // a rectangle with round corners
    RoundAbove,   // only the upper ones: a table's head
    RoundBelow,
    Leaf,         // top left and bottom right corners round, the others 8
    FrillBelow,   // a wooden bar, its lower edge wavy; the waves hang out of the area
    FrillAbove,
    Ellipse,
    Trail,        // a slime trail: gauges, dividers
    SpeechBelow,  // round corners, and a small tip below the middle: a name tag
    SpeechLeft,
};

// How a box looks, whatever stands on it. Edge and lip lie inside its area, the shadow falls out of it.
struct BoxLook {
    BoxShape shape = BoxShape::Round;
    Color face{}, edge{}, lip{}, shine{};
    float radius = 0;        // 0 for a leaf: by its height
    float edgeWidth = 0;     // of a bar: the strip along its waves
    float lipHeight = 0;     // a button's thick lower side
    float shineWidth = 0;    // a lighter line below the top edge
    float shadow = 0;        // how far below the box its shadow falls
    friend bool operator==(const BoxLook&, const BoxLook&) = default;
};

enum class HorizontalAlign { Left, Center, Right };
enum class VerticalAlign { Top, Middle, Bottom };

struct TextLook {
    float size = 24;
    bool isBold = false;
    Color color{};
    Color outline{};
    float outlineWidth = 0;      // on each side, in parts of the letter's size
    float lineHeight = 0;        // 0: 1.3 letters
    HorizontalAlign horizontal = HorizontalAlign::Left;
    VerticalAlign vertical = VerticalAlign::Middle;
    bool breaksLines = false;    // else it shrinks to fit, down to `smallest`, and is then squeezed
    float smallest = 18;
    bool isAsTyped = false;      // wide Latin letters stay wide, lines end where they did

    // Big moments only: a second line round the first, thicker below, and how far the middle rises above the ends.
    Color rim{};
    float rimWidth = 0, rimDepth = 0, bow = 0;  // in parts of the letter's size

    float LineHeight() const { return lineHeight > 0 ? lineHeight : size * 1.3f; }
    friend bool operator==(const TextLook&, const TextLook&) = default;
};

class Painter;

// What moves: painted once, then only scaled and leaned. The key names all that decides its look.
struct Figure {
    std::string key;
    Vector2 canvas;  // as large as it is usually seen from near
    std::function<void(Painter&)> paint;
};

// What canvases are drawn with. Texts may hold marks: <color=#d03f3d>, <size=30>, <space=20>, <voffset=5>, and their ends;
// space and offset are in hundredths of the letter's size.
class Painter {
public:
    virtual ~Painter() = default;

    virtual void Box(const Area& area, const BoxLook& look) = 0;
    virtual void Text(const Area& area, const std::string& text, const TextLook& look) = 0;
    // As large as fits into the area, in its middle. Without a picture: a quiet panel with the sprite's name.
    virtual void Picture(const Area& area, const Sprite& sprite, Color tint = {}, bool isMirrored = false) = 0;
    // Draws it already, for the moment when it comes into sight.
    virtual void PreparePicture(Vector2 size, const Sprite& sprite, bool isMirrored) = 0;
    virtual void Fill(const Area& area, Color color) = 0;

    // ---- What moves
    virtual void Shape(std::span<const Vector2> corners, Color color) = 0;  // an area with smooth edges
    // `lean` is how far the top goes to the right, in parts of the height. Turns do not reach it.
    virtual void Moving(const Area& area, const Figure& figure, float lean = 0) = 0;
    // Paints it already. A close-up needs a painting so many times larger, or it is seen enlarged.
    virtual void Prepare(const Figure& figure, float times = 1) = 0;

    // What is painted until the matching End is moved and scaled, clipped, paler, or behind a veil: rain, distance. That
    // is mixed into each thing itself; of several only the innermost counts. Degrees turn like a clock's hand.
    virtual void BeginMove(Vector2 offset, Vector2 scale = {1, 1}, float degrees = 0, Vector2 around = {0, 0}) = 0;
    virtual void BeginClip(const Area& area) = 0;
    virtual void BeginAlpha(float alpha) = 0;
    virtual void BeginVeil(Color veil) = 0;
    virtual void End() = 0;
};

// The size that a text takes, by a fixed measure that no font changes: a wide letter is as wide as high, others half.
// Marks count nothing. With a width, lines break as Japanese does.
Vector2 MeasureText(const std::string& text, const TextLook& look, float width = 0);
