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

    // Returns the template, to be cloned: "Prefabs/UI/Canvas - Feed" is assets/Prefabs/UI/Canvas - Feed.xml. Throws if
    // it is missing or broken, with all its faults and their lines.
    static Handle<Object> Load(const std::string& path);
    // Throws like Load.
    virtual std::vector<std::unique_ptr<Object>> BuildScene(const std::string& name);
    // A sprite "styles/green" is not a picture, but a box in that style. Null for other sprites.
    static const BoxLook* FindLook(const Sprite& sprite);

    // Keeps the sample texts of templates, for pictures of them. In the game, such texts start empty.
    bool showsSamples = false;

    // The paths of all templates and scenes, except files whose names have placeholders.
    static std::vector<std::string> All();

private:
    TemplateSources& Sources();
    Object* Find(const std::string& path);
    struct TemplateReading Read(const std::string& path);

    std::unique_ptr<TemplateSources> _sources;
    std::unordered_map<std::string, std::unique_ptr<Object>> _known;
    std::vector<std::string> _underWay;  // paths of templates being read, each included by the one before it
};
