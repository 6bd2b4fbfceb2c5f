/*
 * Holds the attributes of an element after filling in their placeholders. Words is a list of marks
 * and values that is copied, not changed, when something is added, so an outer element keeps its
 * own values while inner ones add theirs. Attributes then merges elements by name.
 */
#include "engine/templates/Attributes.h"

#include <algorithm>

#include "engine/templates/FieldText.h"

// The new pair goes in front. Fill works from front to back, so an older value of the same mark
// finds nothing left to replace.
Words Words::With(std::string_view mark, std::string_view word) const
{
    Words more;
    more._words.emplace_back("{" + std::string(mark) + "}", word);
    more._words.insert(more._words.end(), _words.begin(), _words.end());
    return more;
}

Words Words::WithAll(std::string_view pairs) const
{
    Words more = *this;
    for (const auto pair : WordsIn(pairs)) {
        // A pair without `=` gives its mark an empty word. As blanks separate the pairs, a value
        // cannot contain one.
        const auto sign = std::min(pair.find('='), pair.size());
        more = more.With(pair.substr(0, sign), pair.substr(std::min(sign + 1, pair.size())));
    }
    return more;
}

std::string Words::Fill(std::string text) const
{
    if (text.find('{') == text.npos) return text;
    // Going on behind the inserted word prevents an endless loop if the word contains its own
    // mark. Marks of later pairs in it are still replaced.
    for (const auto& [mark, word] : _words)
        for (std::size_t at = 0; (at = text.find(mark, at)) != text.npos; at += word.size())
            text.replace(at, mark.size(), word);
    return text;
}

Attributes::Attributes(const Node& node, const Words& words)
{
    for (const auto given : node.xml.attributes()) _all.push_back({given.name(), words.Fill(given.value()), node});
}

void Attributes::Set(Attribute attribute)
{
    // A replaced attribute keeps its position. For `style`, "a" followed by "b" becomes "a b", and
    // `from` stays that of the first.
    const auto old = std::ranges::find(_all, attribute.name, &Attribute::name);
    if (old == _all.end()) _all.push_back(std::move(attribute));
    else if (attribute.name == "style") old->value += " " + attribute.value;
    else *old = std::move(attribute);
}

void Attributes::Add(const Attributes& others)
{
    for (const Attribute& other : others) Set(other);
}

std::optional<Attribute> Attributes::Take(std::string_view name)
{
    const auto found = std::ranges::find(_all, name, &Attribute::name);
    if (found == _all.end()) return std::nullopt;
    Attribute taken = std::move(*found);
    _all.erase(found);
    return taken;
}
