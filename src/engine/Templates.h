#pragma once

#include <memory>
#include <string>
#include <unordered_map>
#include <vector>

#include "engine/App.h"
#include "engine/draw/Painter.h"

struct TemplateSources;

// Object templates and scenes: XML files under assets/, by their resource path.
class Templates : public Service {
public:
    Templates();
    ~Templates() override;
    static std::unique_ptr<Templates> MakeDefault();

    // To be cloned: "Prefabs/UI/Canvas - Feed" is assets/Prefabs/UI/Canvas - Feed.xml. One that is missing or broken
    // throws, with all its faults and their lines.
    static Handle<Object> Load(const std::string& path);
    // So does a scene.
    virtual std::vector<std::unique_ptr<Object>> BuildScene(const std::string& name);
    // A sprite "styles/green" is no picture but a box of any size, as that style draws it. None for others.
    static const BoxLook* FindLook(const Sprite& sprite);

    // Samples of what the code fills in are seen in pictures of templates; the player sees such a text empty until then.
    bool showsSamples = false;

    // The paths of all templates and scenes, but for those whose names leave something open.
    static std::vector<std::string> All();

private:
    TemplateSources& Sources();
    Object* Find(const std::string& path);
    struct TemplateReading Read(const std::string& path);

    std::unique_ptr<TemplateSources> _sources;
    std::unordered_map<std::string, std::unique_ptr<Object>> _known;
    std::vector<std::string> _underWay;  // each is needed by the one before it
};
