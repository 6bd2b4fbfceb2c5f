#include "engine/templates/TemplateFile.h"

#include <algorithm>

#include "engine/Files.h"

TemplateFile::TemplateFile(const std::string& path) : _path(path)
{
    const std::string whole = Files::AssetsPath() + "/" + path;
    _isThere = Files::Exists(whole);
    if (!_isThere) return;
    _text = Files::ReadText(whole);
    const auto result = _document.load_buffer(_text.data(), _text.size(), pugi::parse_default | pugi::parse_trim_pcdata);
    if (!result) _fault = PlaceOf(result.offset) + ": " + result.description();
}

std::string TemplateFile::PlaceOf(std::ptrdiff_t offset) const
{
    const auto end = _text.begin() + std::clamp<std::ptrdiff_t>(offset, 0, std::ssize(_text));
    return "assets/" + _path + ":" + std::to_string(1 + std::count(_text.begin(), end, '\n'));
}

const TemplateFile& TemplateFiles::At(const std::string& path)
{
    auto& file = _known[path];
    if (!file) file = std::make_unique<TemplateFile>(path);
    return *file;
}
