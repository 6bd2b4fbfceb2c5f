#include "engine/Templates.h"

#include <stdexcept>

#include "engine/Log.h"
#include "engine/templates/Reader.h"

struct TemplateSources {
    TemplateFiles files;
    Styles styles{files.At("styles.xml")};
};

Templates::Templates() = default;
Templates::~Templates() = default;
std::unique_ptr<Templates> Templates::MakeDefault() { return std::make_unique<Templates>(); }

Handle<Object> Templates::Load(const std::string& path) { return App::Current().service<Templates>().Find(path); }

Object* Templates::Find(const std::string& path)
{
    if (const auto known = _known.find(path); known != _known.end()) return known->second.get();
    auto reading = Read(path);
    if (reading.roots.empty()) return nullptr;
    return (_known[path] = std::move(reading.roots.front())).get();
}

TemplateReading Templates::Read(const std::string& path)
{
    if (!_sources) _sources = std::make_unique<TemplateSources>();
    if (!_sources->files.At(path + ".xml").IsThere()) return {};
    auto reading = ReadTemplate(path, _sources->files, _sources->styles, [&](const std::string& other) { return Find(other); });
    if (reading.faults.empty()) return reading;
    std::string all;
    for (const auto& fault : reading.faults) all += (all.empty() ? "" : "\n") + fault;
    throw std::runtime_error(all);
}

std::vector<std::unique_ptr<Object>> Templates::BuildScene(const std::string& name)
{
    auto reading = Read("Scenes/" + name);
    if (reading.roots.empty()) Log::Warning("there is no scene " + name);
    return std::move(reading.roots);
}
