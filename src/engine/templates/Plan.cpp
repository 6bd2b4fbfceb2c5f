/*
 * Expands a template file into a flat list of plans, one for each future object. FollowFile opens
 * a file, FollowParts goes through the children of an element, and FollowInclude leads back to
 * FollowFile, so the three call each other until only plain elements are left. Placeholder values
 * travel down with each Source, and `files` counts the nesting. Faults go to `_tell`, and the
 * faulty file adds no plan.
 */
#include "engine/templates/Plan.h"

#include <algorithm>

#include "engine/templates/FieldText.h"

namespace {
constexpr int kDeepest = 16;  // limit for files that include each other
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
    // Only plans from before this call can be overridden; two new parts of the same name both
    // stay.
    const auto earlier = std::ssize(plans);
    for (Plan& part : parts) {
        // Computed anew each time, because push_back may move the plans and make iterators
        // invalid.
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
            // Needs a variable of its own: WordsIn returns views into this string, which must live
            // as long as the loop.
            const std::string names = attribute("of");
            // Repeats the children once per name: `of="A B"` goes through them twice. Without `as`
            // the mark is {}, and an inner <each> without it hides the outer value.
            for (const auto name : WordsIn(names)) FollowParts({part.node, part.words.With(attribute("as"), name)}, files, plans);
        } else if (part.node.Name() == "include") {
            FollowInclude(part, files, plans);
        } else {
            plans.push_back({{part}, attribute("name"), files});
        }
    }
}

void Planner::FollowInclude(const Source& include, int files, std::vector<Plan>& plans)
{
    const auto attribute = [&](const char* name) { return include.words.Fill(include.node.xml.attribute(name).value()); };
    const auto before = plans.size();
    FollowFile(include.node, attribute("file"), include.words.WithAll(attribute("with")), files + 1, plans);
    // Only a file that gave exactly one plan can be changed by its <include>, whose attributes
    // come last and so override. With several plans it would be unclear which is meant, and after
    // a fault there may be none.
    if (plans.size() != before + 1) return;
    plans.back().sources.push_back(include);
    if (const std::string name = attribute("name"); !name.empty()) plans.back().name = name;
}

void Planner::FollowFile(const Node& from, const std::string& path, const Words& words, int files, std::vector<Plan>& plans)
{
    const TemplateFile& file = _files.At(path + ".xml");
    if (!file.IsThere()) return _tell(from, "there is no file \"" + path + "\"");
    if (!file.Fault().empty()) return _tell({}, file.Fault());
    // Files that include each other would never end; nesting stops here at level 16, counted from
    // 0.
    if (files == kDeepest) return _tell(from, "\"" + path + "\" includes itself");
    const Source root{{file.Root(), &file}, words.WithAll(file.Given())};
    if (root.node.Name() == "scene") return FollowParts(root, files, plans);
    const std::string given = words.Fill(root.node.xml.attribute("name").value());
    // Without a name, the last piece of the path serves: "ui/Button" gives "Button". If there is
    // no slash, npos + 1 is 0 and the whole path remains.
    const std::string name = given.empty() ? path.substr(path.rfind('/') + 1) : given;
    if (root.node.Name() != "include") return plans.push_back({{root}, name, files});
    const auto before = plans.size();
    FollowInclude(root, files, plans);
    // A file whose root is itself an <include> goes by its own name, not by that of the file it
    // builds on.
    if (plans.size() == before + 1) plans.back().name = name;
}
