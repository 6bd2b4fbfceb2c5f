/*
 * Connects the fields of a component with the objects below it, and finds single fields by name.
 * BindParts creates a Binder, which collects the objects once and then walks through the fields,
 * entering groups; FindField makes a similar walk for one name. Both depend on the field
 * descriptions of the component and write or point directly into its memory.
 */
#include "engine/templates/Binding.h"

#include <algorithm>

namespace {
char Lower(char letter) { return letter >= 'A' && letter <= 'Z' ? static_cast<char>(letter + 32) : letter; }

// Walks through both names at once and skips underscores on either side, so "_starLeft" equals
// "Star_Left". They are the same only if both end together.
bool IsSameName(std::string_view a, std::string_view b)
{
    std::size_t i = 0, j = 0;
    for (;;) {
        while (i < a.size() && a[i] == '_') ++i;
        while (j < b.size() && b[j] == '_') ++j;
        if (i == a.size() || j == b.size()) return i == a.size() && j == b.size();
        if (Lower(a[i++]) != Lower(b[j++])) return false;
    }
}

// Objects of a list have exactly its name: "Star_1" belongs to another field.
bool IsListName(std::string_view field, std::string_view name)
{
    const auto bare = [](std::string_view text) { return text.starts_with('_') ? text.substr(1) : text; };
    return std::ranges::equal(bare(field), bare(name), [](char a, char b) { return Lower(a) == Lower(b); });
}

// Keeps a reference to the callback and plain pointers to the objects, so it must not outlive
// either; BindParts uses it only as a temporary.
class Binder {
public:
    Binder(Component& component, const TellOfField& tell) : _tell(tell)
    {
        component.Host()->ForEach([&](Object& object) {
            // The component's own object is left out: a field cannot be bound to it by having its
            // name.
            if (&object != &*component.Host()) _parts.push_back(&object);
        });
    }

    void Bind(const FieldList& fields, void* object)
    {
        for (const Field& field : fields) Bind(field, field.In(object));
    }

private:
    void Bind(const Field& field, void* place)
    {
        const FieldKind& kind = *field.kind;
        if (kind.shape == FieldKind::Shape::Group) {
            Bind(kind.fields(), place);
        } else if (kind.shape == FieldKind::Shape::List && kind.element->shape == FieldKind::Shape::Part) {
            // A list that already has an element, like a handle that is already set, is left as it
            // is.
            if (!kind.at(place, 0)) TakeAll(field, place);
        } else if (kind.shape == FieldKind::Shape::Part && !kind.target(place)) {
            TakeOne(field, place);
        }
    }

    void TakeOne(const Field& field, void* place)
    {
        const FieldKind& kind = *field.kind;
        std::vector<Object*> found;
        // `take` both tests and sets: it fails for an object that does not fit the field, which
        // then does not count as found.
        for (Object* const part : _parts)
            if (IsSameName(field.name, part->Name()) && kind.take(place, *part)) found.push_back(part);
        // Each success overwrote the one before, so the first object is taken again.
        if (!found.empty()) kind.take(place, *found[0]);
        if (found.size() > 1) _tell(field, "finds two parts called");
        if (found.empty() && !kind.isOptional) _tell(field, "needs a part called");
    }

    void TakeAll(const Field& field, void* list)
    {
        const FieldKind& kind = *field.kind;
        // The new element must exist before `take` can fill it, and is removed again if the object
        // does not fit. A list that finds nothing is not reported.
        for (Object* const part : _parts)
            if (IsListName(field.name, part->Name()) && !kind.element->take(kind.append(list), *part)) kind.removeLast(list);
    }

    const TellOfField& _tell;
    std::vector<Object*> _parts;
};

FoundField FindIn(const FieldList& fields, void* object, std::string_view name)
{
    // All fields of this level come before those inside groups, so a field hides one of the same
    // name in a group. Unlike in BindParts, the name must match exactly.
    for (const Field& field : fields)
        if (field.name == name) return {&field, field.In(object)};
    for (const Field& field : fields) {
        if (field.kind->shape != FieldKind::Shape::Group) continue;
        if (const auto found = FindIn(field.kind->fields(), field.In(object), name)) return found;
    }
    return {};
}
}

void BindParts(Component& component, const TellOfField& tell)
{
    // The places of fields count from the pointer that `whole` returns, so that one is passed on
    // and not the component's address.
    const ComponentInfo& info = component.Info();
    Binder(component, tell).Bind(info.fields(), info.whole(&component));
}

FoundField FindField(Component& component, std::string_view name)
{
    const ComponentInfo& info = component.Info();
    return FindIn(info.fields(), info.whole(&component), name);
}
