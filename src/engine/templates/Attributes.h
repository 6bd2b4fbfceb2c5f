#pragma once

#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/templates/TemplateFile.h"

// An XML element and its file.
struct Node {
    pugi::xml_node xml;
    const TemplateFile* file = nullptr;

    std::string_view Name() const { return xml.name(); }
    std::string Place() const { return file->PlaceOf(xml); }
};

// The values of placeholders: {} in an <each>, {text} in the parts of a style, and those that an <include> sets.
class Words {
public:
    Words With(std::string_view mark, std::string_view word) const;  // replaces an older value
    Words WithAll(std::string_view pairs) const;  // "season=Winter size=Large"
    std::string Fill(std::string text) const;

private:
    std::vector<std::pair<std::string, std::string>> _words;
};

struct Attribute {
    std::string name, value;
    Node from;
};

// In the order in which they are given. The last one of a name wins, but `style` values are joined.
class Attributes {
public:
    Attributes() = default;
    Attributes(const Node& node, const Words& words);

    void Set(Attribute attribute);
    void Add(const Attributes& others);
    std::optional<Attribute> Take(std::string_view name);
    auto begin() const { return _all.begin(); }
    auto end() const { return _all.end(); }

private:
    std::vector<Attribute> _all;
};
