/*
 * Lays out a text once, in the constructor, and draws it as glyph outlines with cairo whenever
 * Draw is called. The constructor breaks and measures the lines, finds the factors that fit them
 * into the box, places the letters, bends them if asked, and then derives the bounds. The order
 * counts: Place needs the factors, Bow moves what Place has stored, and the bounds need the final
 * places. Draw paints rim, outline and letters in turn, each over the one before.
 */
#include "engine/draw/TextDrawing.h"

#include <cairo.h>

#include <algorithm>
#include <cmath>
#include <glm/trigonometric.hpp>

#include "engine/draw/GameFont.h"

namespace {
// In parts of the letter's size
constexpr float kBold = 0.018f;       // on each side
constexpr float kSmallestGap = 0.1f;  // between letters that <space> marks pull together
constexpr float kBaseline = 0.38f;    // below a line's middle: centres Japanese letters

// How much of the free space lies before a text: none, half or all of it.
template <class Align>
float PartBefore(Align align) { return static_cast<float>(align) / 2; }

float SizeOf(const Letter& letter, const TextLook& look) { return letter.size > 0 ? letter.size : look.size; }

float Advance(const Letter& letter, const TextLook& look)
{
    return (letter.shift + GameFont::Instance().Advance(letter.code)) * SizeOf(letter, look);
}

// Texts have <space> marks that pull letters together, for a wider font: limit them, so that letters do not touch.
void KeepApart(std::vector<Letter>& line)
{
    for (std::size_t i = 1; i < line.size(); ++i) {
        if (line[i].shift >= 0) continue;
        const float gap = GameFont::Instance().Gap(line[i - 1].code, line[i].code);
        // With a gap of 0.3, a shift of -0.5 is limited to -0.2. With a gap of 0.05 the limit is
        // 0, so letters are never pushed apart.
        line[i].shift = std::max(line[i].shift, std::min(0.0f, kSmallestGap - gap));
    }
}

float WidthOf(const std::vector<Letter>& line, const TextLook& look)
{
    float width = 0;
    for (const Letter& letter : line) width += Advance(letter, look);
    return width;
}
}

TextDrawing::TextDrawing(Vector2 size, const std::string& text, const TextLook& look) : _look(look)
{
    auto lines = BreakLines(ReadMarks(text, look.isAsTyped), look.breaksLines ? size.x : 0, look.size, look.isAsTyped);
    for (auto& line : lines) {
        KeepApart(line);
        // These are the font's real widths, whereas BreakLines used the fixed measure, so even a
        // broken line can be wider than the box.
        _width = std::max(_width, WidthOf(line, look));
    }
    if (_width > size.x && size.x > 0) {
        // A text that may not break shrinks first, but not below `smallest`; squeezing does the
        // rest. For a box of 100, a width of 200, size 40 and smallest 30, the scale is 0.75 and
        // the squeeze 100 / 150. The inner min keeps the limits of clamp in order when `smallest`
        // exceeds the size.
        if (!look.breaksLines) _scale = std::clamp(size.x / _width, std::min(1.0f, look.smallest / look.size), 1.0f);
        _squeeze = std::min(1.0f, size.x / (_width * _scale));
    }

    const float lineHeight = look.LineHeight() * _scale;
    // Negative if the lines are taller than the box; a centred text then sticks out equally above
    // and below.
    const float free = size.y - lineHeight * static_cast<float>(lines.size());
    float y = free * PartBefore(look.vertical);
    for (const auto& line : lines) {
        const float rest = size.x - WidthOf(line, look) * _scale * _squeeze;
        Place(line, rest * PartBefore(look.horizontal), y + lineHeight / 2 + kBaseline * look.size * _scale);
        y += lineHeight;
    }
    if (look.bow != 0) Bow();

    const float line = look.size * std::max({kBold, look.outlineWidth, look.rimWidth});
    float left = 0, top = 0, right = 0, bottom = 0;
    for (const Placed& letter : _letters) {
        // Turned letters reach further out of their upright square than straight ones.
        const float reach = line + letter.size * (letter.degrees != 0 ? 0.3f : 0.05f);
        left = std::min(left, letter.x - reach);
        top = std::min(top, letter.y - letter.size - reach);
        right = std::max(right, letter.x + letter.size + reach);
        bottom = std::max(bottom, letter.y + 0.2f * letter.size + look.rimDepth * look.size + reach);
    }
    _bounds = {left, top, right - left, bottom - top};
}

void TextDrawing::Place(const std::vector<Letter>& line, float x, float y)
{
    for (const Letter& letter : line) {
        const float size = SizeOf(letter, _look) * _scale;
        const float before = letter.shift * size * _squeeze;
        // Spaces take up room but are not stored, as there is nothing to draw.
        if (letter.code != U' ' && letter.code != U'　')
            _letters.push_back(
                {letter.code, letter.color.value_or(_look.color), x + before, y - letter.rise * size, size, 0});
        x += Advance(letter, _look) * _scale * _squeeze;
    }
}

// Moves the letters onto an arc; the first and the last one keep their places.
void TextDrawing::Bow()
{
    if (_letters.empty()) return;
    const auto middleOf = [](const Placed& letter) {
        return letter.x + GameFont::Instance().Advance(letter.code) * letter.size / 2;
    };
    // The minimum keeps the radius from becoming 0 when there is only one letter.
    const float begin = middleOf(_letters.front()), half = std::max(1.0f, (middleOf(_letters.back()) - begin) / 2);
    // The circle through both ends and the raised middle: half 30 and rise 10 give (900 + 100) /
    // 20 = 50. At the ends, 30 / 50 = 0.6 lowers the arc by 50 * (1 - 0.8) = 10, so they stay in
    // place. A negative bow turns both signs and bends the text downwards.
    const float rise = _look.bow * _look.size, radius = (half * half + rise * rise) / (2 * rise);
    for (Placed& letter : _letters) {
        const float fromMiddle = std::clamp((middleOf(letter) - begin - half) / radius, -1.0f, 1.0f);
        letter.y -= rise - radius * (1 - std::sqrt(1 - fromMiddle * fromMiddle));
        letter.degrees = glm::degrees(std::asin(fromMiddle));
    }
}

void TextDrawing::AddOutline(cairo_t* context, const Placed& letter) const
{
    auto& font = GameFont::Instance();
    const double half = font.Advance(letter.code) / 2;
    cairo_save(context);
    cairo_translate(context, letter.x, letter.y);
    cairo_scale(context, letter.size * _squeeze, letter.size);
    // Turns the glyph about the middle of its width instead of its left edge.
    cairo_translate(context, half, 0);
    cairo_rotate(context, glm::radians(letter.degrees));
    cairo_translate(context, -half, 0);
    font.AddOutline(context, letter.code);
    // This undoes the transformation only. The path is not part of cairo's saved state, so the
    // outlines of several letters gather in it.
    cairo_restore(context);
}

void TextDrawing::DrawLine(cairo_t* context, Color color, float width) const
{
    cairo_set_source_rgba(context, color.r, color.g, color.b, color.a);
    cairo_set_line_width(context, width * _look.size * _scale);
    // One stroke for all letters, so a translucent colour does not get denser where their lines
    // overlap.
    for (const Placed& letter : _letters) AddOutline(context, letter);
    cairo_stroke(context);
}

void TextDrawing::Draw(cairo_t* context) const
{
    cairo_set_line_join(context, CAIRO_LINE_JOIN_ROUND);
    cairo_set_tolerance(context, 0.25);  // pixels; finer curves only take time
    const float bold = _look.isBold ? 2 * kBold : 0;
    if (_look.rimWidth > 0) {
        // From the deepest to the undisplaced one, so that the copies join into a solid edge below
        // the letters.
        for (const float depth : {_look.rimDepth, _look.rimDepth / 2, 0.0f}) {
            cairo_save(context);
            cairo_translate(context, 0, depth * _look.size);
            DrawLine(context, _look.rim, 2 * _look.rimWidth);
            cairo_restore(context);
        }
    }
    // Twice the width, as half of a stroke falls inside the letter, where the fill covers it.
    if (_look.outlineWidth > 0) DrawLine(context, _look.outline, 2 * _look.outlineWidth);

    for (auto letter = _letters.begin(); letter != _letters.end();) {
        const Color color = letter->color;
        const float size = letter->size;
        cairo_set_line_width(context, bold * size);
        // Neighbours of the same colour and size share one path; the size counts because the bold
        // line depends on it.
        for (; letter != _letters.end() && letter->color == color && letter->size == size; ++letter)
            AddOutline(context, *letter);
        cairo_set_source_rgba(context, color.r, color.g, color.b, color.a);
        cairo_fill_preserve(context);
        if (_look.isBold) cairo_stroke(context);
        // Filling kept the path for the bold stroke; without bold it must be cleared here, or the
        // next run would paint it again.
        cairo_new_path(context);
    }
}
