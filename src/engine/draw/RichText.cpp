/*
 * Turns marked UTF-8 text into letters that carry their own format, and splits them into lines by
 * Japanese typesetting rules. ReadMarks decodes the text and gives each letter the format of the
 * innermost open marks. BreakLines takes those letters, closes gaps and moves particles while line
 * ends are still letters, and then breaks each paragraph by itself. Widths come from the fixed
 * measure in Letter::Width, not from a font, so the breaks do not depend on the font.
 */
#include "engine/draw/RichText.h"

#include <algorithm>
#include <charconv>
#include <span>

#include "engine/draw/Painter.h"

namespace {
constexpr std::u32string_view kNeverFirst =
    U"、。，．・：；？！ー〜…‥゛゜々ゝゞヽヾ）」』】〕〉》］｝”’%％℃!,.:;?)]}"
    U"ぁぃぅぇぉっゃゅょゎァィゥェォッャュョヮヵヶ";
constexpr std::u32string_view kNeverLast = U"（「『【〔〈《［｛“‘([{";
constexpr std::u32string_view kParticles = U"はがをにのでともへや", kEndsPhrase = U" 　、。！？…!?";

// Takes one code point off the front of the text, which must not be empty. At least one byte goes
// each time, so the loop in ReadMarks ends even on broken input.
char32_t ReadLetter(std::string_view& text)
{
    const auto first = static_cast<unsigned char>(text[0]);
    const std::size_t length = first < 0x80 ? 1 : first < 0xe0 ? 2 : first < 0xf0 ? 3 : 4;
    // A letter cut off at the end, a stray continuation byte or a lead byte of 0xc0 or 0xc1 costs
    // one byte and gives the replacement character.
    if (length > text.size() || (first >= 0x80 && first < 0xc2)) {
        text.remove_prefix(1);
        return U'\uFFFD';
    }
    // The shift leaves the payload bits of the lead byte. For あ, bytes e3 81 82: 0xe3 & 0x0f is 3,
    // then 3 << 6 | 1 is 0xc1, and 0xc1 << 6 | 2 is 0x3042.
    char32_t code = length == 1 ? first : first & (0x7f >> length);
    for (std::size_t i = 1; i < length; ++i) code = code << 6 | (static_cast<unsigned char>(text[i]) & 0x3f);
    text.remove_prefix(length);
    return code;
}

// The marks that are open. Marks of the same kind can be nested.
struct Marks {
    std::vector<Color> colors;
    std::vector<float> sizes, rises;
    float shift = 0;

    // Gets what stands between "<" and ">". False means that it is no valid mark, and ReadMarks
    // then shows it as text.
    bool Take(std::string_view mark)
    {
        const auto end = mark.find('=');
        const std::string_view name = mark.substr(0, end);
        if (end == std::string_view::npos) return Close(name);

        const std::string_view value = mark.substr(end + 1);
        if (name == "color") {
            const auto color = Color::Parse(value);
            if (color) colors.push_back(*color);
            return color.has_value();
        }
        float number = 0;
        const auto [rest, error] = std::from_chars(value.data(), value.data() + value.size(), number);
        // The whole value must be a number: "12px" is refused. Sizes must also be above 0, as 0 in
        // a Letter means the text's own size.
        if (error != std::errc() || rest != value.data() + value.size()) return false;
        if (name == "size" && number > 0) return sizes.push_back(number), true;
        if (name == "voffset") return rises.push_back(number / 100), true;
        // Shifts add up until the next letter takes them: -20 and then -30 give -0.5 of its size.
        if (name == "space") return shift += number / 100, true;
        return false;
    }

    bool Close(std::string_view name)
    {
        // A closing mark with nothing open still counts as a mark, so it vanishes from the text.
        const auto pop = [](auto& list) {
            if (!list.empty()) list.pop_back();
            return true;
        };
        if (name == "/color") return pop(colors);
        if (name == "/size") return pop(sizes);
        if (name == "/voffset") return pop(rises);
        return name == "/space";
    }
};

char32_t Narrow(char32_t code)
{
    const auto isBetween = [=](char32_t first, char32_t last) { return code >= first && code <= last; };
    const bool isWide = isBetween(U'０', U'９') || isBetween(U'Ａ', U'Ｚ') || isBetween(U'ａ', U'ｚ');
    // One offset serves digits and letters, as the full-width forms keep the order of ASCII: Ａ is
    // 0xff21, less 0xff10 plus 0x30 is 0x41, an A.
    return isWide ? code - U'０' + U'0' : code;
}

// Includes ASCII punctuation, so that "3.5" or "-20" stays in one piece.
bool IsInWord(char32_t code) { return code > U' ' && code < 0x250; }
bool IsHiragana(char32_t code) { return code >= U'ぁ' && code <= U'ゖ'; }
bool IsSpace(char32_t code) { return code == U' ' || code == U'　'; }

// The unused third parameter gives this the signature of MayBreak, so that BreakWhere can take it.
bool CanBreakBetween(char32_t before, char32_t after, char32_t = 0)
{
    if (IsInWord(before) && IsInWord(after)) return false;
    return kNeverLast.find(before) == kNeverLast.npos && kNeverFirst.find(after) == kNeverFirst.npos;
}

// Only after the end of a phrase or after hiragana, and not before a particle.
bool IsGoodBreakBetween(char32_t before, char32_t after, char32_t = 0)
{
    return CanBreakBetween(before, after) && (kEndsPhrase.find(before) != kEndsPhrase.npos ||
                                              (IsHiragana(before) && kParticles.find(after) == kParticles.npos));
}

// The best place: after a phrase, which ends in a particle or two hiragana. One may be inside a word: 「受け取り」.
bool EndsPhraseBetween(char32_t before, char32_t after, char32_t earlier)
{
    if (!CanBreakBetween(before, after)) return false;
    if (kEndsPhrase.find(before) != kEndsPhrase.npos) return true;
    return IsHiragana(before) && !IsHiragana(after) &&
           (IsHiragana(earlier) || kParticles.find(before) != kParticles.npos);
}

float WidthOf(const Letter& letter, float size) { return letter.Width() * (letter.size > 0 ? letter.size : size); }

// The length of the particle at the start; 0 if there is none, or if it may begin a word such as 「のこり」.
std::ptrdiff_t LengthOfParticle(std::span<const Letter> letters, char32_t before)
{
    // The first match decides, so the particles of two letters come before へ: otherwise への would
    // count as one letter.
    for (const std::u32string_view particle : {U"への", U"との", U"から", U"を", U"の", U"へ", U"で", U"が", U"に", U"は"}) {
        // One more letter must follow the particle, because the test for a sure particle reads it.
        if (letters.size() <= particle.size() ||
            !std::ranges::equal(particle, letters.first(particle.size()), {}, {}, &Letter::code))
            continue;
        const bool isSure = particle == U"を" || before == U'」' || !IsHiragana(letters[particle.size()].code);
        return isSure ? std::ssize(particle) : 0;
    }
    return 0;
}

// Some texts have 「{0}」, an empty line and an indented に, all in one phrase: remove the empty line and the indent.
void CloseHoles(std::vector<Letter>& letters)
{
    constexpr std::u32string_view kHole = U"\n\n　";
    // Starts at 1, as the letter before the hole is read as well.
    for (std::size_t i = 1; i + kHole.size() < letters.size(); ++i) {
        const std::span rest(letters.begin() + static_cast<std::ptrdiff_t>(i), letters.end());
        // Keeps the first of the two line ends and erases the other and the indent. The particle
        // then directly follows a line end, which is where KeepParticles looks for it.
        if (std::ranges::equal(kHole, rest.first(kHole.size()), {}, {}, &Letter::code) &&
            LengthOfParticle(rest.subspan(kHole.size()), letters[i - 1].code) > 0)
            letters.erase(letters.begin() + static_cast<std::ptrdiff_t>(i) + 1,
                          letters.begin() + static_cast<std::ptrdiff_t>(i + kHole.size()));
    }
}

// Many questions have 「{0}」, and then a line that begins with を: move such a particle back to its word if it fits.
void KeepParticles(std::vector<Letter>& letters, float width, float size)
{
    float lineWidth = 0;
    for (auto letter = letters.begin(); letter != letters.end(); ++letter) {
        if (letter->code != U'\n') {
            lineWidth += WidthOf(*letter, size);
            continue;
        }
        // At an empty line there is no letter to look back at; the space stands for the end of a
        // phrase, so nothing moves there.
        const char32_t before = lineWidth > 0 ? std::prev(letter)->code : U' ';
        const auto length = kEndsPhrase.find(before) == kEndsPhrase.npos
                                ? LengthOfParticle({std::next(letter), letters.end()}, before) : 0;
        // Swaps the line end with the particle: 」, line end, を becomes 」, を, line end. The
        // rotation returns the new place of the line end, so the loop goes on behind it. With a
        // width of 0 the particle never fits and stays where it is.
        if (length > 0 && lineWidth + static_cast<float>(length) * size <= width)
            letter = std::rotate(letter, std::next(letter), letter + 1 + length);
        lineWidth = 0;
    }
}

using Lines = std::vector<std::vector<Letter>>;

using MayBreak = bool(char32_t before, char32_t after, char32_t earlier);

// Fills each line as far as it goes, then moves back to the last place that the rule allows. An
// empty input gives one empty line.
Lines BreakWhere(MayBreak* canBreak, std::span<const Letter> letters, float width, float size)
{
    Lines lines(1);
    float lineWidth = 0;
    for (const Letter& letter : letters) {
        auto* line = &lines.back();
        lineWidth += WidthOf(letter, size);
        // A space may stick out over the edge, and an empty line takes its first letter however
        // wide it is, so each line makes progress.
        if (width > 0 && lineWidth > width && !line->empty() && !IsSpace(letter.code)) {
            const auto lastBreak = [&](MayBreak* mayBreak) {
                // The new letter is not in the line yet; index size() stands for it, so a break
                // right before it is tried first.
                const auto code = [&](std::size_t i) { return i < line->size() ? (*line)[i].code : letter.code; };
                std::size_t end = line->size();
                while (end > 0 && !mayBreak(code(end - 1), code(end), end > 1 ? code(end - 2) : 0)) --end;
                return end;
            };
            std::size_t end = lastBreak(canBreak);
            // If the line has no break by the given rule, weaker rules follow, and at last the
            // word itself is split.
            if (end == 0) end = lastBreak(IsGoodBreakBetween);
            if (end == 0) end = lastBreak(CanBreakBetween);
            if (end == 0) end = line->size();  // one long word

            std::vector<Letter> rest(line->begin() + static_cast<std::ptrdiff_t>(end), line->end());
            line->resize(end);
            while (!line->empty() && IsSpace(line->back().code)) line->pop_back();
            // Adding a line can move the others in memory, so the pointer has to be set anew.
            line = &lines.emplace_back(std::move(rest));
            // The new line starts with the letters carried over, and their widths count together
            // with the new letter.
            lineWidth = WidthOf(letter, size);
            for (const Letter& moved : *line) lineWidth += WidthOf(moved, size);
        }
        line->push_back(letter);
    }
    return lines;
}

// The best breaks among those that need the fewest lines.
Lines BreakParagraph(std::span<const Letter> letters, float width, float size)
{
    // The weakest rule gives the number of lines to keep to. The stricter rules are tried from
    // best to good, and the first that needs no more lines wins.
    auto lines = BreakWhere(CanBreakBetween, letters, width, size);
    if (lines.size() == 1) return lines;
    for (MayBreak* const mayBreak : {EndsPhraseBetween, IsGoodBreakBetween}) {
        auto better = BreakWhere(mayBreak, letters, width, size);
        if (better.size() <= lines.size()) return better;
    }
    return lines;
}
}

float Letter::Width() const
{
    // The second range holds the half-width katakana and Hangul forms.
    const bool isNarrow = code < 0x1100 || (code >= 0xff61 && code <= 0xffdc);
    return isNarrow ? 0.5f : 1.0f;
}

std::vector<Letter> ReadMarks(std::string_view text, bool isAsTyped)
{
    std::vector<Letter> letters;
    Marks marks;
    while (!text.empty()) {
        if (text[0] == '<') {
            const auto end = text.find('>');
            if (end != text.npos && marks.Take(text.substr(1, end - 1))) {
                text.remove_prefix(end + 1);
                continue;
            }
        }
        Letter letter{.code = ReadLetter(text), .shift = std::exchange(marks.shift, 0.0f)};
        // Without this, a "\r\n" would leave an extra letter at the end of a line.
        if (letter.code == U'\r') continue;
        if (!isAsTyped) letter.code = Narrow(letter.code);
        if (letter.code == U'\t') letter.code = U'\u3000';  // fonts have no glyph for a tab
        if (!marks.colors.empty()) letter.color = marks.colors.back();
        if (!marks.sizes.empty()) letter.size = marks.sizes.back();
        if (!marks.rises.empty()) letter.rise = marks.rises.back();
        letters.push_back(letter);
    }
    return letters;
}

// An empty mark after each "<" keeps ReadMarks from reading what follows as a mark.
std::string AsLetters(std::string_view text)
{
    std::string letters;
    for (const char letter : text) {
        letters += letter;
        // "<b" becomes "<<space=0>b". The first "<" reaches to the ">", but "<space" is no known
        // name, so it stays a letter; the mark after it then adds a shift of 0.
        if (letter == '<') letters += "<space=0>";
    }
    return letters;
}

std::vector<std::vector<Letter>> BreakLines(std::vector<Letter> letters, float width, float size, bool isAsTyped)
{
    if (!isAsTyped) {
        // This order matters: KeepParticles can move a particle only after the empty line before
        // it is gone.
        CloseHoles(letters);
        KeepParticles(letters, width, size);
    }
    Lines lines;
    // Each line end closes a paragraph, so two line ends in a row, or one at the end of the text,
    // give an empty line.
    for (std::span<const Letter> rest = letters;;) {
        const auto end = std::ranges::find(rest, U'\n', &Letter::code);
        std::ranges::move(BreakParagraph({rest.begin(), end}, width, size), std::back_inserter(lines));
        if (end == rest.end()) return lines;
        rest = {end + 1, rest.end()};
    }
}

Vector2 MeasureText(const std::string& text, const TextLook& look, float width)
{
    const auto lines = BreakLines(ReadMarks(text, look.isAsTyped), width, look.size, look.isAsTyped);
    float widest = 0;
    for (const auto& line : lines) {
        float lineWidth = 0;
        for (const Letter& letter : line) lineWidth += letter.Width();
        widest = std::max(widest, lineWidth);
    }
    // Widths are summed in parts of a letter and scaled once: "ab漢" is 0.5 + 0.5 + 1 = 2, so 40 at
    // size 20. An empty text still has the height of one line.
    return {widest * look.size, static_cast<float>(lines.size()) * look.LineHeight()};
}
