#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/templates/Attributes.h"

// An element, and the values of its placeholders.
struct Source {
    Node node;
    Words words;
};

// What becomes one object: an element, and those that override it. These are the <include> that it comes from, and
// elements of the same name in a template that uses its style or file.
struct Plan {
    std::vector<Source> sources;
    std::string name;  // empty if none is given
    int files = 0;     // how deep it is nested in included files
};

// Expands <each> and <include>, so that only elements remain that become objects.
class Planner {
public:
    using Tell = std::function<void(const Node& where, const std::string& fault)>;
    Planner(TemplateFiles& files, Tell tell) : _files(files), _tell(std::move(tell)) {}

    std::vector<Plan> PlanFile(const std::string& path);
    // Adds the elements inside `around`. One with the name of an earlier plan overrides that plan.
    void AddParts(const Source& around, int files, std::vector<Plan>& plans);

private:
    void FollowInclude(const Source& include, int files, std::vector<Plan>& plans);
    void FollowFile(const Node& from, const std::string& path, const Words& words, int files, std::vector<Plan>& plans);
    void FollowParts(const Source& around, int files, std::vector<Plan>& plans);

    TemplateFiles& _files;
    Tell _tell;
};
