#pragma once

#include <functional>
#include <memory>
#include <string>
#include <vector>

#include "engine/Object.h"
#include "engine/templates/Styles.h"
#include "engine/ui/Text.h"

// What a file says: its objects, and all that is wrong with it, with file and line.
struct TemplateReading {
    std::vector<std::unique_ptr<Object>> roots;
    std::vector<std::string> faults;
    std::vector<Handle<Text>> samples;  // that the code will fill
};

// `templateAt` gives what fields may point to beside parts of the same file.
TemplateReading ReadTemplate(const std::string& path, TemplateFiles& files, const Styles& styles,
                             const std::function<Object*(const std::string& path)>& templateAt);
