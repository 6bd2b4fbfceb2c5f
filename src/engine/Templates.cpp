/*
 * Reads object templates and scenes from XML files and keeps each finished template for later use.
 * Load and the includes inside a file both go through Find, which calls Read, which may call Find
 * again for another template. Scenes go straight to Read, so they are built anew each time and
 * belong to the caller.
 */
#include "engine/Templates.h"

#include <algorithm>
#include <filesystem>
#include <stdexcept>

#include "engine/Files.h"
#include "engine/templates/Reader.h"

namespace {
constexpr auto kStyles = "styles.xml";
}

struct TemplateSources {
    // Must stay above `styles`, which is read through it.
    TemplateFiles files;
    Styles styles{files.At(kStyles)};
};

// Defined here because the header only declares TemplateSources, and its unique_ptr needs the full
// type.
Templates::Templates() = default;
Templates::~Templates() = default;
std::unique_ptr<Templates> Templates::MakeDefault() { return std::make_unique<Templates>(); }

Handle<Object> Templates::Load(const std::string& path)
{
    Object* const found = App::Current().service<Templates>().Find(path);
    if (!found) throw std::runtime_error("there is no template " + path);
    return found;
}

Object* Templates::Find(const std::string& path)
{
    if (const auto known = _known.find(path); known != _known.end()) return known->second.get();
    // If A includes B and B includes A, the second Find of A ends here instead of recursing
    // without end.
    if (std::ranges::find(_underWay, path) != _underWay.end())
        throw std::runtime_error("the template " + path + " leads back to itself");
    _underWay.push_back(path);
    // Takes the path off again even if Read throws, so that a later Find can try once more.
    const struct Done {
        std::vector<std::string>& underWay;
        ~Done() { underWay.pop_back(); }
    } done{_underWay};
    auto reading = Read(path);
    // A missing file is not remembered, so each Find looks for it again.
    if (reading.roots.empty()) return nullptr;
    return (_known[path] = std::move(reading.roots.front())).get();
}

TemplateSources& Templates::Sources()
{
    if (!_sources) _sources = std::make_unique<TemplateSources>();
    return *_sources;
}

const BoxLook* Templates::FindLook(const Sprite& sprite)
{
    constexpr std::string_view kFolder = "styles/";
    if (!sprite.Path().starts_with(kFolder)) return nullptr;
    // "styles/green" is looked up as "green".
    return App::Current().service<Templates>().Sources().styles.FindLook(sprite.Path().substr(kFolder.size()));
}

TemplateReading Templates::Read(const std::string& path)
{
    TemplateSources& sources = Sources();
    if (!sources.files.At(path + ".xml").IsThere()) return {};
    auto reading = ReadTemplate(path, sources.files, sources.styles, [&](const std::string& other) { return Find(other); });
    if (!showsSamples)
        for (const auto& sample : reading.samples) sample->text.clear();
    if (reading.faults.empty()) return reading;
    std::string all;
    for (const auto& fault : reading.faults) all += (all.empty() ? "" : "\n") + fault;
    throw std::runtime_error(all);
}

std::vector<std::string> Templates::All()
{
    std::vector<std::string> paths;
    const std::filesystem::path assets = Files::AssetsPath();
    for (const auto& entry : std::filesystem::recursive_directory_iterator(assets)) {
        const auto path = std::filesystem::relative(entry.path(), assets);
        // The first part of the relative path decides, so the whole Animations folder is left out.
        const bool isOther = path == kStyles || *path.begin() == "Animations" || path.string().find('{') != std::string::npos;
        if (path.extension() == ".xml" && !isOther) paths.push_back(path.parent_path() / path.stem());
    }
    std::ranges::sort(paths);
    return paths;
}

std::vector<std::unique_ptr<Object>> Templates::BuildScene(const std::string& name)
{
    auto reading = Read("Scenes/" + name);
    if (reading.roots.empty()) throw std::runtime_error("there is no scene " + name);
    return std::move(reading.roots);
}
