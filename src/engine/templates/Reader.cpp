/*
 * Builds the object trees of one template from its XML and gathers faults and sample texts on the
 * way. Read drives three passes that must stay in this order: Make turns plans into objects, depth
 * first; Resolve then sets the fields that point to objects; BindOrTell goes over the components
 * last. Within Make, the attributes of styles and sources flow into one set, TakeSettings takes
 * out the general ones, and SetField hands the rest to components. A fault does not end the
 * reading: Tell notes it and the work goes on with what is left.
 */
#include "engine/templates/Reader.h"

#include <algorithm>
#include <unordered_map>

#include "engine/templates/Binding.h"
#include "engine/templates/FieldText.h"
#include "engine/templates/Plan.h"
#include "engine/templates/Settings.h"
#include "engine/ui/Box.h"
#include "engine/ui/Button.h"
#include "engine/ui/Canvas.h"
#include "engine/ui/Dropdown.h"
#include "engine/ui/Image.h"
#include "engine/ui/InputField.h"
#include "engine/ui/Layout.h"
#include "engine/ui/ScrollView.h"
#include "engine/ui/Slider.h"
#include "engine/ui/Text.h"
#include "engine/ui/Toggle.h"

namespace {
using component_types::kInfo;

// The component that each element has by itself.
const std::unordered_map<std::string_view, const ComponentInfo*> kElements{
    {"object", nullptr},  // the only one in space, not on a canvas
    {"panel", nullptr},
    {"canvas", &kInfo<Canvas>},
    {"button", &kInfo<Button>},
    {"text", &kInfo<Text>},
    {"image", &kInfo<Image>},
    {"toggle", &kInfo<Toggle>},
    {"slider", &kInfo<Slider>},
    {"input", &kInfo<InputField>},
    {"dropdown", &kInfo<Dropdown>},
    {"scroll", &kInfo<ScrollView>},
};

// Components that are added as soon as one of their fields is given.
const ComponentInfo* const kOnDemand[] = {&kInfo<Box>,           &kInfo<Image>,       &kInfo<Layout>,
                                          &kInfo<LayoutElement>, &kInfo<CanvasGroup>, &kInfo<Clip>};

// The result points into `fields`, so it is valid only as long as they are; null if none has the
// name.
const Field* FindByName(const FieldList& fields, std::string_view name)
{
    const auto found = std::ranges::find(fields, name, &Field::name);
    return found == fields.end() ? nullptr : &*found;
}

class Reader {
public:
    // The planner's callback holds `this`, so a Reader must stay where it was constructed: a moved
    // one would still report to the old place.
    Reader(TemplateFiles& files, const Styles& styles, const std::function<Object*(const std::string&)>& templateAt)
        : _planner(files, [this](const Node& where, const std::string& fault) { Tell(where, fault); }), _styles(styles),
          _templateAt(templateAt)
    {
    }

    TemplateReading Read(const std::string& path)
    {
        // A plan with an unknown element gives null and is left out; the other roots are still
        // read.
        for (const Plan& plan : _planner.PlanFile(path))
            if (auto object = Make(plan, nullptr)) _reading.roots.push_back(std::move(object));
        // References wait until here because Make adopts a part only when that part is finished.
        // Before that, Root() would not lead from it to the whole tree.
        for (const Reference& reference : _references) Resolve(reference);
        for (const auto& root : _reading.roots)
            root->ForEach([&](Object& object) {
                for (const auto& component : object.Components()) BindOrTell(*component);
            });
        // Moves the result out, so one Reader serves for one reading.
        return std::move(_reading);
    }

private:
    // A field that points to an object. It is set when all objects have been made.
    struct Reference {
        // This pointer and the place in `found` stay valid because adopting an object moves its
        // unique_ptr, not the object itself.
        Component* component;
        FoundField found;
        // A copy, since the attributes that Make works on are gone when Resolve runs.
        Attribute given;
    };

    void Tell(const Node& node, const std::string& fault)
    {
        _reading.faults.push_back((node.file ? node.Place() + ": " : "") + fault);
    }

    // ---- One object

    std::unique_ptr<Object> Make(const Plan& plan, const Object* parent)
    {
        // The first source alone decides the element; the others contribute attributes, text and
        // parts.
        const Node& node = plan.sources.front().node;
        const auto element = kElements.find(node.Name());
        // Leaving here drops everything below the node as well, since the parts are planned
        // further down.
        if (element == kElements.end()) {
            Tell(node, "there is no <" + std::string(node.Name()) + ">");
            return nullptr;
        }
        const ComponentInfo* const own = element->second;
        std::vector<Source> styles;
        Attributes all = AttributesOf(plan, own == &kInfo<Text>, styles);

        // Takes the settings out of `all`, so that the loop below does not look for `width` or
        // `tag` in the components.
        const ObjectSettings settings = TakeSettings(all);
        auto object = Object::MakeApart(plan.name.empty() ? std::string(node.Name()) : plan.name);
        _nodes.emplace(object.get(), node);
        object->SetTag(settings.tag);
        object->SetActive(settings.active);
        AddComponents(*object, settings.component, node);
        if (own) object->Add(*own);
        // Comes after the element's own component, so that `off` can name it, but before the
        // fields: a component that a field adds on demand is not there yet.
        SwitchOff(*object, settings.off, node);
        // The object that holds the children: the content of a scroll view, otherwise the object
        // itself. So outside a scroll view, `content` adds components just where `component` does.
        Object* const ground = own == &kInfo<ScrollView> ? &ScrollView::MakeContent(*object) : object.get();
        AddComponents(*ground, settings.content, node);
        for (const Attribute& attribute : all) {
            SetField(*object, *ground, attribute);
            if (own == &kInfo<Text> && IsSample(*object, attribute)) _reading.samples.push_back(object->Get<Text>());
        }
        // Has to follow the fields, since PutOnCanvas reads this object's LayoutElement and Text.
        // It needs `parent` as an argument because the object has not been adopted yet.
        if (node.Name() == "object") settings.PutInSpace(*object);
        else settings.PutOnCanvas(*object, parent);
        if (ground != object.get()) ScrollView::FitContent(*object);

        std::vector<Plan> parts;
        // Parts of the styles come first, so they precede the object's own among its children.
        for (const Source& style : styles) _planner.AddParts(style, plan.files, parts);
        for (const Source& source : plan.sources) _planner.AddParts(source, plan.files, parts);
        // By now `ground` has its size and Layout, from which PutOnCanvas measures each part.
        for (const Plan& part : parts)
            if (auto made = Make(part, ground)) ground->Adopt(std::move(made));
        return object;
    }

    // The attributes of the object's styles, overridden by its own.
    Attributes AttributesOf(const Plan& plan, bool isText, std::vector<Source>& styles)
    {
        // Later sources override earlier ones, but an empty text does not replace one already
        // found: "Yes" followed by a source without words stays "Yes".
        Attributes given;
        std::string text;
        Node textFrom = plan.sources.front().node;
        for (const Source& source : plan.sources) {
            given.Add(Attributes(source.node, source.words));
            const std::string words = source.words.Fill(TextIn(source.node));
            if (words.empty()) continue;
            text = words;
            textFrom = source.node;
        }
        // Left in, these would reach SetField and be looked up as fields of components.
        for (const char* name : {"name", "file", "with"}) given.Take(name);
        // The styles get the object's words as {text}, so that a part defined in a style can show
        // them.
        styles = StylesOf(given, plan.sources.front().words.With("text", text));
        Attributes all;
        for (const Source& style : styles) all.Add(Attributes(style.node, style.words));
        // In a style, `name` is what the style is called; it must not pass to the object.
        all.Take("name");
        all.Add(given);
        // Keeps the node that wrote the words, because IsSample looks there again and faults name
        // its place.
        if (isText && !text.empty()) all.Set({"text", text, textFrom});
        return all;
    }

    // Whether code will replace this text. It stays if it is a label, which has no name or one of the usual ones, or if
    // it has a placeholder: {text} in a button, or "{0}日目".
    static bool IsSample(const Object& object, const Attribute& given)
    {
        // An unnamed text is called "text" here, as Make falls back on the name of the element.
        constexpr std::string_view kLabels[] = {"text", "Text", "Placeholder"};
        if (given.name != "text" || std::ranges::count(kLabels, object.Name()) > 0) return false;
        // Looks at the XML as written, because `given.value` has its placeholders filled already:
        // "{text}" may have become "Yes" there. In an object called "Title", a written "Yes" is a
        // sample, a written "{text}" is not.
        const auto written = given.from.xml.attribute("text");
        const std::string_view words = written ? written.value() : given.from.xml.child_value();
        return words.find('{') == words.npos;
    }

    static std::string TextIn(const Node& node)
    {
        // A line break is added only once there is some text, so empty lines at the start leave no
        // trace.
        std::string text;
        for (const auto line : Split(node.xml.child_value(), '\n')) text += (text.empty() ? "" : "\n") + std::string(line);
        return text;
    }

    std::vector<Source> StylesOf(const Attributes& attributes, const Words& words)
    {
        std::vector<pugi::xml_node> found;
        // Styles are collected in the order in which they are named, and AttributesOf lets later
        // ones override earlier ones. An unknown name is told and the next one still tried.
        for (const Attribute& attribute : attributes) {
            if (attribute.name != "style") continue;
            for (const auto style : WordsIn(attribute.value))
                if (!_styles.Collect(style, found)) Tell(attribute.from, "there is no style \"" + std::string(style) + "\"");
        }
        std::vector<Source> styles;
        // Each node is paired with the styles' file rather than the template's, so that a fault
        // inside a style is told with the right place.
        for (const auto style : found) styles.push_back({{style, &_styles.file()}, words});
        return styles;
    }

    ObjectSettings TakeSettings(Attributes& attributes)
    {
        ObjectSettings settings;
        // The fields of ObjectSettings serve as the list of names: a new field there becomes an
        // attribute without a change here, but then hides a component field of the same name.
        for (const Field& field : FieldsOf<ObjectSettings>())
            if (const auto given = attributes.Take(field.name)) Set(field, field.In(&settings), *given);
        return settings;
    }

    void AddComponents(Object& object, const std::string& names, const Node& node)
    {
        // An unknown name is told, and the remaining ones are still added.
        for (const auto name : WordsIn(names)) {
            if (const ComponentInfo* const info = ComponentInfo::Find(name)) object.Add(*info);
            else Tell(node, "there is no component \"" + std::string(name) + "\"");
        }
    }

    void SwitchOff(Object& object, const std::string& names, const Node& node)
    {
        for (const auto name : WordsIn(names)) {
            // The search ends at the first match: of two components with the same name, only the
            // first is disabled.
            const auto component = std::ranges::find(object.Components(), name, [](const auto& one) { return one->Info().name; });
            if (component != object.Components().end()) (*component)->SetEnabled(false);
            else Tell(node, "it has no component \"" + std::string(name) + "\" to switch off");
        }
    }

    // ---- Fields

    // Sets it in all components that have such a field. A scroll view's layout is added to its content, `ground`.
    void SetField(Object& object, Object& ground, const Attribute& given)
    {
        // The content is tried only if no component of the object itself has the field. Within one
        // host there is no such preference: a Button and a Dropdown side by side would both get
        // `interactable`.
        for (Object* const host : {&object, &ground}) {
            bool isSet = false;
            for (const auto& component : host->Components()) {
                const auto found = FindField(*component, given.name);
                if (found) Set(*component, found, given);
                isSet = isSet || found;
            }
            if (isSet) return;
        }
        // The first component in the order of kOnDemand that has the field is added. On a bare
        // panel `radius` adds a Box, and a following `edgeWidth` then finds that Box in the loop
        // above.
        for (const ComponentInfo* const info : kOnDemand) {
            if (!FindByName(info->fields(), given.name)) continue;
            Component& component = (info == &kInfo<Layout> ? ground : object).Add(*info);
            return Set(component, FindField(component, given.name), given);
        }
        Tell(given.from, "nothing in it is called \"" + given.name + "\"");
    }

    void Set(Component& component, const FoundField& found, const Attribute& given)
    {
        const FieldKind& kind = *found.field->kind;
        // A list counts by the kind of its elements, so a list of parts is put off just like a
        // single part.
        const bool pointsToParts = (kind.element ? kind.element : &kind)->shape == FieldKind::Shape::Part;
        if (pointsToParts) _references.push_back({&component, found, given});
        else Set(*found.field, found.place, given);
    }

    void Set(const Field& field, void* place, const Attribute& given, const Component* component = nullptr)
    {
        // Settings and plain fields come without a component, so no object can be looked up for
        // them; only Resolve passes one.
        const FieldNames names{
            [&](std::string_view name) { return _styles.FindColor(name); },
            [&](std::string_view path) { return component ? FindObject(*component->Host(), std::string(path)) : nullptr; }};
        const auto fault = SetFromText(*field.kind, place, given.value, names);
        if (!fault.empty()) Tell(given.from, given.name + ": " + fault);
    }

    void Resolve(const Reference& reference)
    {
        // The component tells FindObject where to begin its search.
        Set(*reference.found.field, reference.found.place, reference.given, reference.component);
    }

    // By path or name below the object, else anywhere in the file, else another template.
    Object* FindObject(Object& object, const std::string& path)
    {
        // The nearest match wins: first below the object itself, then from the top of its tree,
        // each time as a path before a bare name. The same name may thus lead to different objects
        // from different places.
        for (const Handle<Object> from : {Handle<Object>(&object), object.Root()}) {
            if (const auto found = from->Find(path)) return found.get();
            if (const auto found = from->FindDescendant(path)) return found.get();
        }
        return _templateAt(path);
    }

    void BindOrTell(Component& component)
    {
        BindParts(component, [&](const Field& field, const std::string& fault) {
            // An object that has no node of its own, such as the content of a scroll view, gets an
            // empty one here, and Tell then leaves out the place.
            Tell(_nodes[&*component.Host()], std::string(component.Info().name) + " " + fault + " \"" +
                                                 std::string(field.name) + "\"");
        });
    }

    Planner _planner;
    const Styles& _styles;
    // Only a reference, like `_styles`: the caller's function has to outlive the Reader.
    const std::function<Object*(const std::string&)>& _templateAt;
    TemplateReading _reading;
    std::vector<Reference> _references;
    // Where each object was written, for faults that show up after Make.
    std::unordered_map<const Object*, Node> _nodes;
};
}

TemplateReading ReadTemplate(const std::string& path, TemplateFiles& files, const Styles& styles,
                             const std::function<Object*(const std::string&)>& templateAt)
{
    return Reader(files, styles, templateAt).Read(path);
}
