#pragma once

#include <memory>
#include <string>
#include <vector>

#include "engine/App.h"

// Object templates and scenes: XML files under assets/, by their resource path.
class Templates : public Service {
public:
    static std::unique_ptr<Templates> MakeDefault();

    // The template's objects, not placed yet. None when no file has that path; a broken file throws with its line.
    virtual std::unique_ptr<Object> Build(const std::string& path);
    virtual std::vector<std::unique_ptr<Object>> BuildScene(const std::string& name);
};
