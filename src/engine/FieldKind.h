#pragma once

#include <cstdint>
#include <memory>
#include <optional>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

#include "engine/NameOf.h"

struct Field;
class Object;
class Living;
template <class T>
class Handle;
template <class T>
const std::vector<Field>& FieldsOf();

// A handle that may stay empty when a template has no such object.
template <class T>
class Optional : public Handle<T> {
public:
    using Handle<T>::Handle;
};

// The operations on a FIELD of some type. Kinds are compared by address: `kind == &kFieldKind<int>`.
struct FieldKind {
    enum class Shape {
        Value,    // a number, a text, a colour, …
        Member,   // a member of an enumeration
        Part,     // a handle to an object or component of the same scene
        List,     // of `element`
        Group,    // an object with fields of its own
    };
    Shape shape = Shape::Value;
    bool isOptional = false;

    void (*copy)(void* to, const void* from) = nullptr;

    // Member
    int (*number)(const void* field) = nullptr;
    void (*setNumber)(void* field, int number) = nullptr;
    bool (*setName)(void* field, std::string_view name) = nullptr;  // false: no member has this name
    std::string (*name)(const void* field) = nullptr;               // empty: its number is no member's

    // Part
    bool (*take)(void* field, Object& object) = nullptr;  // false: the object has no such component
    Living* (*target)(const void* field) = nullptr;
    void (*clear)(void* field) = nullptr;

    // List
    const FieldKind* element = nullptr;
    void* (*append)(void* list) = nullptr;
    void (*removeLast)(void* list) = nullptr;
    void* (*at)(void* list, std::size_t index) = nullptr;  // null past the end

    // Group
    const std::vector<Field>& (*fields)() = nullptr;
};

namespace field_notes {

// Sets a handle to its target on an object. Defined in engine/Object.h.
template <class T>
bool TakePart(Handle<T>& field, Object& object);

template <class T>
concept HasFields = requires { typename T::IsFieldGroup; };

template <class T>
constexpr void DescribeAs(FieldKind& kind, const T*)
{
    if constexpr (std::is_enum_v<T>) {
        kind.shape = FieldKind::Shape::Member;
        kind.number = [](const void* field) { return static_cast<int>(*static_cast<const T*>(field)); };
        kind.setNumber = [](void* field, int number) { *static_cast<T*>(field) = static_cast<T>(number); };
        kind.setName = [](void* field, std::string_view name) {
            const int offset = member_names::FindOffset(member_names::kSpelling<T>, name);
            if (offset >= 0) *static_cast<T*>(field) = static_cast<T>(kMemberRange<T>.low + offset);
            return offset >= 0;
        };
        kind.name = [](const void* field) { return NameOf(*static_cast<const T*>(field)); };
    } else if constexpr (HasFields<T>) {
        kind.shape = FieldKind::Shape::Group;
        kind.fields = &FieldsOf<T>;
    }
}

template <class T>
constexpr void DescribeAs(FieldKind& kind, const Handle<T>*)
{
    kind.shape = FieldKind::Shape::Part;
    kind.take = [](void* field, Object& object) { return TakePart(*static_cast<Handle<T>*>(field), object); };
    kind.target = [](const void* field) -> Living* { return static_cast<const Handle<T>*>(field)->get(); };
    kind.clear = [](void* field) { *static_cast<Handle<T>*>(field) = nullptr; };
}

template <class T>
constexpr void DescribeAs(FieldKind& kind, const Optional<T>*)
{
    DescribeAs(kind, static_cast<const Handle<T>*>(nullptr));
    kind.isOptional = true;
}

template <class T>
constexpr void DescribeAs(FieldKind& kind, const std::vector<T>*);

template <class T>
constexpr FieldKind Describe()
{
    FieldKind kind;
    kind.copy = [](void* to, const void* from) { *static_cast<T*>(to) = *static_cast<const T*>(from); };
    DescribeAs(kind, static_cast<const T*>(nullptr));
    return kind;
}

}

template <class T>
inline constexpr FieldKind kFieldKind = field_notes::Describe<T>();

template <class T>
constexpr void field_notes::DescribeAs(FieldKind& kind, const std::vector<T>*)
{
    kind.shape = FieldKind::Shape::List;
    kind.element = &kFieldKind<T>;
    kind.append = [](void* list) -> void* { return &static_cast<std::vector<T>*>(list)->emplace_back(); };
    kind.removeLast = [](void* list) { static_cast<std::vector<T>*>(list)->pop_back(); };
    kind.at = [](void* list, std::size_t index) -> void* {
        auto& items = *static_cast<std::vector<T>*>(list);
        return index < items.size() ? &items[index] : nullptr;
    };
}
