#pragma once

#include <map>
#include <optional>
#include <string>
#include <string_view>
#include <vector>

#include "engine/Color.h"
#include "engine/draw/Painter.h"
#include "engine/templates/TemplateFile.h"

// The named looks and colours of assets/styles.xml. A style gives an object attributes and children; it can build on
// others: <style name="yes" style="button green">.
class Styles {
public:
    explicit Styles(const TemplateFile& file);

    // Appends the style, after those on which it builds. False when it or one of them is unknown, or builds on itself.
    bool Collect(std::string_view name, std::vector<pugi::xml_node>& styles, int depth = 0) const;
    std::optional<Color> FindColor(std::string_view text) const;  // by name or as "#d03f3d"
    const BoxLook* FindLook(const std::string& name) const;       // a box in that style; null if unknown
    const TemplateFile& file() const { return _file; }

private:
    const TemplateFile& _file;
    std::map<std::string, pugi::xml_node, std::less<>> _styles;
    std::map<std::string, Color, std::less<>> _colors;
    mutable std::map<std::string, BoxLook> _looks;
};
