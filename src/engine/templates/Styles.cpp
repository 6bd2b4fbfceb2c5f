/*
 * Indexes the styles and colours of one file and answers lookups by name. Collect flattens a style
 * and its bases into a list, which FindLook applies to a temporary Box. The styles are handles
 * into the file's document, so the file must outlive this object.
 */
#include "engine/templates/Styles.h"

#include "engine/templates/FieldText.h"
#include "engine/ui/Box.h"

Styles::Styles(const TemplateFile& file) : _file(file)
{
    // Of two entries with the same name, the first stays, as emplace does not overwrite.
    for (const auto node : file.Root().children()) {
        const std::string name = node.attribute("name").value();
        if (std::string_view(node.name()) == "style") _styles.emplace(name, node);
        else if (const auto color = Color::Parse(node.attribute("value").value())) _colors.emplace(name, *color);
    }
}

bool Styles::Collect(std::string_view name, std::vector<pugi::xml_node>& styles, int depth) const
{
    const auto style = _styles.find(name);
    constexpr int kDeepest = 16;  // limit for styles that build on each other
    if (style == _styles.end() || depth == kDeepest) return false;
    // Bases go in before the style itself, so that whoever applies the list in order lets the
    // style override them. A style that builds on itself ends at the depth limit with false.
    for (const auto base : WordsIn(style->second.attribute("style").value()))
        if (!Collect(base, styles, depth + 1)) return false;
    styles.push_back(style->second);
    return true;
}

const BoxLook* Styles::FindLook(const std::string& name) const
{
    // The returned pointers stay valid while looks are added, since a map does not move its
    // entries.
    if (const auto known = _looks.find(name); known != _looks.end()) return &known->second;
    std::vector<pugi::xml_node> styles;
    if (!Collect(name, styles)) return nullptr;
    Box box;
    const FieldNames names{[this](std::string_view text) { return FindColor(text); }, nullptr};
    for (const auto style : styles)
        for (const Field& field : FieldsOf<Box>())
            if (const auto given = style.attribute(std::string(field.name).c_str()))
                SetFromText(*field.kind, field.In(&box), given.value(), names);
    return &(_looks[name] = box.Look());
}

// A colour may be followed by its alpha: "deep 22%".
std::optional<Color> Styles::FindColor(std::string_view text) const
{
    // For "deep 22%", "deep" is looked up and gets the alpha 0.22. Anything after the space that
    // is not a percentage gives nullopt.
    const auto space = text.find(' ');
    const auto known = _colors.find(text.substr(0, space));
    const auto color = known == _colors.end() ? Color::Parse(text.substr(0, space)) : known->second;
    if (!color || space == text.npos) return color;
    const auto strength = Trim(text.substr(space));
    const auto percent = strength.ends_with('%') ? ParseNumber(strength.substr(0, strength.size() - 1)) : std::nullopt;
    return percent ? std::optional(color->WithAlpha(static_cast<float>(*percent / 100))) : std::nullopt;
}
