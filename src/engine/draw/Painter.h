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
    Leaf,         // top left and bottom right corners large, the others with radius 8
    FrillBelow,   // a wooden bar, its lower edge wavy; the waves hang out of the area
    FrillAbove,
    Ellipse,
    Trail,        // a slime trail: gauges, dividers
    SpeechBelow,  // round corners, and a small tip below the middle: a name tag
    SpeechLeft,
};

// The look of a box. Edge and lip lie inside its area, the shadow outside.
struct BoxLook {
    BoxShape shape = BoxShape::Round;
    Color face{}, edge{}, lip{}, shine{};
    float radius = 0;        // 0 for a leaf: depends on its height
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
    float lineHeight = 0;        // 0: 1.3 times the size
    HorizontalAlign horizontal = HorizontalAlign::Left;
    VerticalAlign vertical = VerticalAlign::Middle;
    bool breaksLines = false;    // false: shrinks to fit, down to `smallest`, and is then squeezed
    float smallest = 18;
    bool isAsTyped = false;      // typed by the player: keep full-width Latin letters and line breaks

    // For big titles: a second outline around the first, thicker below, and how far the middle rises above the ends.
    Color rim{};
    float rimWidth = 0, rimDepth = 0, bow = 0;  // in parts of the letter's size

    float LineHeight() const { return lineHeight > 0 ? lineHeight : size * 1.3f; }
    friend bool operator==(const TextLook&, const TextLook&) = default;
};

class Painter;

// Something that moves: painted once, then only scaled and slanted. Figures with the same key must look the same.
struct Figure {
    std::string key;
    Vector2 canvas;  // in window units: about the largest size at which it is usually seen
    std::function<void(Painter&)> paint;
};

// Draws boxes, texts and pictures. Texts may contain marks: <color=#d03f3d>, <size=30>, <space=20>, <voffset=5>, and
// closing ones such as </color>. `space` and `voffset` are in hundredths of the letter's size.
class Painter {
public:
    virtual ~Painter() = default;

    virtual void Box(const Area& area, const BoxLook& look) = 0;
    virtual void Text(const Area& area, const std::string& text, const TextLook& look) = 0;
    // Scaled to fit into the area, and centred. If the file is missing: a panel with the sprite's name.
    virtual void Picture(const Area& area, const Sprite& sprite, Color tint = {}, bool isMirrored = false) = 0;
    // Draws it into the cache before it is first visible.
    virtual void PreparePicture(Vector2 size, const Sprite& sprite, bool isMirrored) = 0;
    virtual void Fill(const Area& area, Color color) = 0;

    // ---- What moves
    virtual void Shape(std::span<const Vector2> corners, Color color) = 0;  // a polygon with smooth edges
    // `lean` shifts the top to the right, in parts of the height. BeginMove does not rotate the figure.
    virtual void Moving(const Area& area, const Figure& figure, float lean = 0) = 0;
    // Paints it into the cache in advance, for close-ups `times` larger than its canvas: else it would be enlarged.
    virtual void Prepare(const Figure& figure, float times = 1) = 0;

    // These apply to all that is painted until the matching End. BeginMove moves, scales and rotates it (clockwise).
    // BeginVeil mixes a colour into each thing, for rain and distance; only the innermost veil counts.
    virtual void BeginMove(Vector2 offset, Vector2 scale = {1, 1}, float degrees = 0, Vector2 around = {0, 0}) = 0;
    virtual void BeginClip(const Area& area) = 0;
    virtual void BeginAlpha(float alpha) = 0;
    virtual void BeginVeil(Color veil) = 0;
    virtual void End() = 0;
};

// The size of a text by a fixed measure, whatever the font: full-width letters are as wide as high, others half as
// wide. Marks are ignored. With a `width`, lines are broken by the rules of BreakLines.
Vector2 MeasureText(const std::string& text, const TextLook& look, float width = 0);
