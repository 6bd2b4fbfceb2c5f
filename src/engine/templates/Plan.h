#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/templates/Attributes.h"

// An element, and what stands for the marks in it.
struct Source {
    Node node;
    Words words;
};

// What becomes one object: an element, and those that change it. They are the <include> that brings it, and parts of
// its name in the template that uses its style or its file.
struct Plan {
    std::vector<Source> sources;
    std::string name;  // empty when nobody gave one
    int files = 0;     // that include each other
};

// Follows <each> and <include>, so that only elements which become objects remain.
class Planner {
public:
    using Tell = std::function<void(const Node& where, const std::string& fault)>;
    Planner(TemplateFiles& files, Tell tell) : _files(files), _tell(std::move(tell)) {}

    std::vector<Plan> PlanFile(const std::string& path);
    // The parts inside an element. One that bears the name of an earlier plan changes that one.
    void AddParts(const Source& around, int files, std::vector<Plan>& plans);

private:
    void FollowInclude(const Source& include, int files, std::vector<Plan>& plans);
    void FollowFile(const Node& from, const std::string& path, const Words& words, int files, std::vector<Plan>& plans);
    void FollowParts(const Source& around, int files, std::vector<Plan>& plans);

    TemplateFiles& _files;
    Tell _tell;
};
