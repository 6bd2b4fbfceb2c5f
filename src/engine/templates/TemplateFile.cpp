/*
 * Loads an XML file, or one whose name has placeholders that fit the path, and keeps its text to
 * turn offsets into line numbers. TemplateFiles loads each path once and hands out references.
 */
#include "engine/templates/TemplateFile.h"

#include <algorithm>
#include <optional>

#include "engine/Files.h"

namespace {
// "RaceCourse_{place}.xml" and "RaceCourse_3.xml" give "place=3 "; nullopt if the name does not match.
std::optional<std::string> Match(std::string_view form, std::string_view name)
{
    std::string given;
    for (std::size_t open; (open = form.find('{')) != form.npos;) {
        const std::size_t close = form.find('}', open);
        if (close == form.npos || name.substr(0, open) != form.substr(0, open)) return std::nullopt;
        // Cannot run past the end: the comparison above has shown that the name has these
        // characters.
        name.remove_prefix(open);
        // A value ends at "_" or ".", so it cannot contain either.
        const auto word = name.substr(0, name.find_first_of("_."));
        given += std::string(form.substr(open + 1, close - open - 1)) + "=" + std::string(word) + " ";
        name.remove_prefix(word.size());
        form.remove_prefix(close + 1);
    }
    return form == name ? std::optional(given) : std::nullopt;
}
}

TemplateFile::TemplateFile(std::string path) : _path(std::move(path))
{
    const std::string assets = Files::AssetsPath() + "/";
    _isThere = Files::Exists(assets + _path);
    // The exact name goes first, so a file of its own beats one with placeholders.
    if (!_isThere) FindOpen(assets);
    if (!_isThere) return;
    _text = Files::ReadText(assets + _path);
    const auto result = _document.load_buffer(_text.data(), _text.size(), pugi::parse_default | pugi::parse_trim_pcdata);
    if (!result) _fault = PlaceOf(result.offset) + ": " + result.description();
}

void TemplateFile::FindOpen(const std::string& assets)
{
    // Without a slash, npos + 1 is 0: the folder is empty and the whole path is the name.
    const std::size_t name = _path.rfind('/') + 1;
    const std::string folder = _path.substr(0, name);
    for (const auto& form : Files::List(assets + folder)) {
        const auto given = Match(form, _path.substr(name));
        if (!given) continue;
        // From here on faults name the file that was really read.
        _path = folder + form;
        _given = *given;
        _isThere = true;
        return;
    }
}

std::string TemplateFile::PlaceOf(std::ptrdiff_t offset) const
{
    // pugixml gives -1 for an unknown offset; clamped to 0, it counts as the first line.
    const auto end = _text.begin() + std::clamp<std::ptrdiff_t>(offset, 0, std::ssize(_text));
    return "assets/" + _path + ":" + std::to_string(1 + std::count(_text.begin(), end, '\n'));
}

const TemplateFile& TemplateFiles::At(const std::string& path)
{
    // Missing files are kept, too. The unique_ptr keeps references valid when the map grows.
    auto& file = _known[path];
    if (!file) file = std::make_unique<TemplateFile>(path);
    return *file;
}
