#include "engine/templates/Plan.h"

#include <algorithm>

#include "engine/templates/FieldText.h"

namespace {
constexpr int kDeepest = 16;  // files that include each other would never end
}

std::vector<Plan> Planner::PlanFile(const std::string& path)
{
    std::vector<Plan> plans;
    FollowFile({}, path, {}, 0, plans);
    return plans;
}

void Planner::AddParts(const Source& around, int files, std::vector<Plan>& plans)
{
    std::vector<Plan> parts;
    FollowParts(around, files, parts);
    const auto earlier = std::ssize(plans);
    for (Plan& part : parts) {
        const auto end = plans.begin() + earlier;
        const auto changed = part.name.empty() ? end : std::find_if(plans.begin(), end, [&](const Plan& other) {
            return other.name == part.name;
        });
        if (changed == end) plans.push_back(std::move(part));
        else changed->sources.insert(changed->sources.end(), part.sources.begin(), part.sources.end());
    }
}

void Planner::FollowParts(const Source& around, int files, std::vector<Plan>& plans)
{
    for (const auto child : around.node.xml.children()) {
        if (child.type() != pugi::node_element) continue;
        const Source part{{child, around.node.file}, around.words};
        const auto attribute = [&](const char* name) { return part.words.Fill(child.attribute(name).value()); };
        if (part.node.Name() == "each") {
            const std::string names = attribute("of");
            for (const auto name : WordsIn(names)) FollowParts({part.node, part.words.With(attribute("as"), name)}, files, plans);
        } else if (part.node.Name() == "include") {
            const auto before = plans.size();
            FollowFile(part.node, attribute("file"), part.words.WithAll(attribute("with")), files + 1, plans);
            if (plans.size() != before + 1) continue;
            plans.back().sources.push_back(part);
            if (child.attribute("name")) plans.back().name = attribute("name");
        } else {
            plans.push_back({{part}, attribute("name"), files});
        }
    }
}

void Planner::FollowFile(const Node& from, const std::string& path, const Words& words, int files, std::vector<Plan>& plans)
{
    const TemplateFile& file = _files.At(path + ".xml");
    if (!file.IsThere()) return _tell(from, "there is no file \"" + path + "\"");
    if (!file.Fault().empty()) return _tell({}, file.Fault());
    if (files == kDeepest) return _tell(from, "\"" + path + "\" includes itself");
    const Source root{{file.Root(), &file}, words};
    if (root.node.Name() == "scene") return FollowParts(root, files, plans);
    const std::string name = words.Fill(root.node.xml.attribute("name").value());
    plans.push_back({{root}, name.empty() ? path.substr(path.rfind('/') + 1) : name, files});
}
