/*
 * Turns the text of an attribute into the value of a field. SetFromText chooses the way by the
 * shape of the field's kind: plain values use a table of setters, members are found by name or
 * number, parts by the lookup in FieldNames, and the items of a list go through SetFromText again.
 * Setters only return whether the text fits; SetFromText makes the message. Trim, Split and
 * WordsIn return views into the text they are given, so it must outlive their results.
 */
#include "engine/templates/FieldText.h"

#include <cctype>
#include <charconv>
#include <cmath>
#include <unordered_map>

#include "engine/draw/Painter.h"
#include "engine/ui/Layout.h"
#include "engine/ui/Text.h"

std::string_view Trim(std::string_view text)
{
    constexpr std::string_view kSpace = " \t\r\n";
    const auto first = text.find_first_not_of(kSpace);
    if (first == text.npos) return {};
    return text.substr(first, text.find_last_not_of(kSpace) - first + 1);
}

std::vector<std::string_view> Split(std::string_view text, char separator)
{
    std::vector<std::string_view> parts;
    if (Trim(text).empty()) return parts;
    // Running up to and including the size keeps an empty part after a last separator: "a," gives
    // "a" and "", and "a,,b" has an empty part in the middle.
    for (std::size_t begin = 0; begin <= text.size();) {
        const std::size_t end = std::min(text.find(separator, begin), text.size());
        parts.push_back(Trim(text.substr(begin, end - begin)));
        begin = end + 1;
    }
    return parts;
}

std::vector<std::string_view> WordsIn(std::string_view text)
{
    auto words = Split(text, ' ');
    // Several blanks in a row leave empty parts, which are not words.
    std::erase(words, "");
    return words;
}

std::optional<bool> ParseBool(std::string_view text)
{
    if (text == "yes") return true;
    if (text == "no") return false;
    return std::nullopt;
}

std::optional<double> ParseNumber(std::string_view text)
{
    double number = 0;
    const auto [end, error] = std::from_chars(text.data(), text.data() + text.size(), number);
    // The whole text must be used up: "12px" stops after 12 and is no number. Blanks around it are
    // refused too, so callers trim first.
    if (error != std::errc() || end != text.data() + text.size()) return std::nullopt;
    return number;
}

// Appends to `numbers`, and those before a faulty word stay there. An empty text succeeds without
// adding any, so callers must check the count.
bool ParseNumbers(std::string_view text, std::vector<float>& numbers)
{
    for (const auto word : WordsIn(text)) {
        const auto number = ParseNumber(word);
        if (!number) return false;
        numbers.push_back(static_cast<float>(*number));
    }
    return true;
}

namespace {
using Setter = bool (*)(void* field, std::string_view text, const FieldNames& names);
// `what` completes the message "... is not", as in "a whole number".
struct NamedValue { const char* what; Setter set; };

template <class T>
bool SetNumber(void* field, std::string_view text, const FieldNames&)
{
    const auto number = ParseNumber(text);
    // For whole types, 3 and 3.0 fit but 3.5 is refused instead of being rounded.
    if (!number || (std::is_integral_v<T> && *number != std::floor(*number))) return false;
    *static_cast<T*>(field) = static_cast<T>(*number);
    return true;
}

template <class T, int Count>
bool SetVector(void* field, std::string_view text, const FieldNames&)
{
    std::vector<float> numbers;
    if (!ParseNumbers(text, numbers)) return false;
    // One number stands for all axes: "2" gives 2 2 2 for a Vector3. Two numbers do not fit it,
    // and neither does an empty text.
    if (numbers.size() == 1) numbers.resize(Count, numbers[0]);
    if (numbers.size() != Count) return false;
    for (int i = 0; i < Count; ++i) (*static_cast<T*>(field))[i] = numbers[static_cast<std::size_t>(i)];
    return true;
}

template <class T, Setter Set>
bool SetOptional(void* field, std::string_view text, const FieldNames& names)
{
    // An empty optional has no value to write to, so one is created first and the setter of the
    // inner type fills it.
    return Set(&static_cast<std::optional<T>*>(field)->emplace(), text, names);
}

bool SetBool(void* field, std::string_view text, const FieldNames&)
{
    const auto value = ParseBool(text);
    if (value) *static_cast<bool*>(field) = *value;
    return value.has_value();
}

bool SetColor(void* field, std::string_view text, const FieldNames& names)
{
    const auto color = names.color(text);
    if (color) *static_cast<Color*>(field) = *color;
    return color.has_value();
}

// "24" or "24 bold"
bool SetFont(void* field, std::string_view text, const FieldNames&)
{
    const auto words = WordsIn(text);
    const auto size = words.empty() ? std::nullopt : ParseNumber(words[0]);
    // The size is required, and the only word that may follow is "bold".
    if (!size || words.size() > 2 || (words.size() == 2 && words[1] != "bold")) return false;
    *static_cast<Font*>(field) = {static_cast<float>(*size), words.size() == 2};
    return true;
}

bool SetInsets(void* field, std::string_view text, const FieldNames&)
{
    std::vector<float> n;
    if (!ParseNumbers(text, n)) return false;
    // Fills up step by step: "8" becomes 8 8 and then 8 8 8 8, "4 8" becomes 4 8 4 8. Three
    // numbers match no step and are refused.
    if (n.size() == 1) n.push_back(n[0]);
    if (n.size() == 2) n.insert(n.end(), {n[0], n[1]});
    if (n.size() != 4) return false;
    *static_cast<Insets*>(field) = {n[0], n[1], n[2], n[3]};
    return true;
}

// The table is keyed by the address of the kind, so a lookup succeeds only with the very
// kFieldKind object of that type. A new type of plain value needs an entry here; without one the
// result is null, and SetFromText reports that no text can give it.
const NamedValue* ValueOf(const FieldKind& kind)
{
    static const std::unordered_map<const FieldKind*, NamedValue> values{
        {&kFieldKind<int>, {"a whole number", SetNumber<int>}},
        {&kFieldKind<std::int64_t>, {"a whole number", SetNumber<std::int64_t>}},
        {&kFieldKind<float>, {"a number", SetNumber<float>}},
        {&kFieldKind<double>, {"a number", SetNumber<double>}},
        {&kFieldKind<bool>, {"yes or no", SetBool}},
        {&kFieldKind<std::string>, {"a text", [](void* field, std::string_view text, const FieldNames&) {
             *static_cast<std::string*>(field) = text;
             return true;
         }}},
        {&kFieldKind<Sprite>, {"a picture", [](void* field, std::string_view text, const FieldNames&) {
             *static_cast<Sprite*>(field) = Sprite(std::string(text));
             return true;
         }}},
        {&kFieldKind<Color>, {"a colour", SetColor}},
        {&kFieldKind<Vector2>, {"two numbers", SetVector<Vector2, 2>}},
        {&kFieldKind<Vector3>, {"three numbers", SetVector<Vector3, 3>}},
        {&kFieldKind<std::optional<float>>, {"a number", SetOptional<float, SetNumber<float>>}},
        {&kFieldKind<std::optional<Vector2>>, {"two numbers", SetOptional<Vector2, SetVector<Vector2, 2>>}},
        {&kFieldKind<std::optional<Vector3>>, {"three numbers", SetOptional<Vector3, SetVector<Vector3, 3>>}},
        {&kFieldKind<Font>, {"a size, and \"bold\" or nothing", SetFont}},
        {&kFieldKind<Insets>, {"one, two or four numbers", SetInsets}},
    };
    const auto found = values.find(&kind);
    return found == values.end() ? nullptr : &found->second;
}

// By name, which may start with a small letter: "center" is HorizontalAlign::Center. Or by number, as in the names of
// files that the game puts together.
bool SetMember(const FieldKind& kind, void* field, std::string_view text)
{
    // A number counts only if a member has it, which shows after setting it: otherwise the field
    // has no name.
    if (int number = 0; SetNumber<int>(&number, text, {})) {
        kind.setNumber(field, number);
        return !kind.name(field).empty();
    }
    // The name is tried as written before its first letter is made a capital, so members that
    // start with a small letter can be found too.
    if (kind.setName(field, text)) return true;
    std::string member(text);
    if (!member.empty()) member[0] = static_cast<char>(std::toupper(static_cast<unsigned char>(member[0])));
    return kind.setName(field, member);
}
}

// Calls itself for the items of a list, so these may have any shape that a single field can have,
// and the same messages apply.
std::string SetFromText(const FieldKind& kind, void* field, std::string_view text, const FieldNames& names)
{
    const std::string quoted = "\"" + std::string(text) + "\"";
    switch (kind.shape) {
    case FieldKind::Shape::Value: {
        const NamedValue* const value = ValueOf(kind);
        // This is about the type of the field, not about the text, so the text is not quoted.
        if (!value) return "no text can give this value";
        return value->set(field, text, names) ? "" : quoted + " is not " + value->what;
    }
    case FieldKind::Shape::Member:
        return SetMember(kind, field, text) ? "" : "nothing is called " + quoted;
    case FieldKind::Shape::Part: {
        // Two things can fail here: the path may lead to no object, or the object may lack what
        // the handle needs. Each has its own message.
        Object* const object = names.object(text);
        if (!object) return "there is no " + quoted;
        return kind.take(field, *object) ? "" : quoted + " has no such component";
    }
    case FieldKind::Shape::List:
        // Items are added behind those already in the list, and an empty text adds none. Since
        // commas separate them, an item cannot contain one. The first fault ends the loop, and the
        // items before it stay.
        for (const auto item : Split(text, ',')) {
            const auto fault = SetFromText(*kind.element, kind.append(field), item, names);
            if (!fault.empty()) return fault;
        }
        return "";
    case FieldKind::Shape::Group: return "it is a group: give its fields";
    }
    return "";
}
