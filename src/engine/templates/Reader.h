#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/Object.h"
#include "engine/templates/Styles.h"
#include "engine/ui/Text.h"

// The objects of a template, and all its faults, with file and line.
struct TemplateReading {
    std::vector<std::unique_ptr<Object>> roots;
    std::vector<std::string> faults;
    std::vector<Handle<Text>> samples;  // texts that code will replace
};

// `templateAt` finds other templates: fields may point to these, too.
TemplateReading ReadTemplate(const std::string& path, TemplateFiles& files, const Styles& styles,
                             const std::function<Object*(const std::string& path)>& templateAt);
