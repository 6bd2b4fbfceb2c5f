#pragma once

#include <cstddef>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <typeinfo>
#include <vector>

#include "engine/FieldKind.h"

// FIELD(type, names…) declares members that are filled by their names: a row's by the server, a component's by its
// template, before `OnCreate`.
// - In a template, an attribute of that name gives a value or the path of a part. Otherwise a `Handle` takes the part
//   below the component that bears the name, whatever its letter case and underscores; a vector takes all of that name.
//   A template with none for a `Handle`, or with two, is not built; an `Optional` may find none.
// - A clone takes them over, and no other member. What points into the original there points into the clone here.
// - A component that code adds to an object has empty ones.
// - Each begins at its type's zero. Another default stands in the constructor's body, for an initializer list would take
//   the field's name away. One object more is made to write the names down: nobody may notice that a constructor ran.
#define FIELD(type, ...) FIELD_EXPAND(FIELD_EACH(type, __VA_ARGS__)) static_assert(true)

#define FIELD_EACH(type, name, ...) \
    type name = field_notes::Make<type>(&name, #name); \
    __VA_OPT__(FIELD_AGAIN FIELD_PARENTHESES (type, __VA_ARGS__))
#define FIELD_AGAIN() FIELD_EACH
#define FIELD_PARENTHESES ()
#define FIELD_EXPAND(...) FIELD_EXPAND3(FIELD_EXPAND3(FIELD_EXPAND3(FIELD_EXPAND3(__VA_ARGS__))))
#define FIELD_EXPAND3(...) FIELD_EXPAND2(FIELD_EXPAND2(FIELD_EXPAND2(FIELD_EXPAND2(__VA_ARGS__))))
#define FIELD_EXPAND2(...) FIELD_EXPAND1(FIELD_EXPAND1(FIELD_EXPAND1(FIELD_EXPAND1(__VA_ARGS__))))
#define FIELD_EXPAND1(...) __VA_ARGS__

// A member that was declared with FIELD.
struct Field {
    std::string_view name;
    const FieldKind* kind;
    std::size_t offset;  // from the start of the whole object

    void* In(void* object) const { return static_cast<std::byte*>(object) + offset; }
    const void* In(const void* object) const { return static_cast<const std::byte*>(object) + offset; }
};
using FieldList = std::vector<Field>;

// The fields of a type, those of its base first, in the order of their declaration.
template <class T>
const FieldList& FieldsOf();

// The same of an object whose type has been written down before; none for others.
const FieldList* FindFieldsOf(const std::type_info& type);

namespace field_notes {

struct Recorder {
    const std::byte* object;
    FieldList fields;
};
inline constinit thread_local Recorder* recorder = nullptr;

void Keep(const std::type_info& type, const FieldList& fields);

template <class T>
T Make(const void* place, const char* name)
{
    if (!recorder) [[likely]]
        return T();

    recorder->fields.push_back({name, &kFieldKind<T>,
                                static_cast<std::size_t>(static_cast<const std::byte*>(place) - recorder->object)});
    // The fields of a group belong to the group.
    struct Pause {
        Recorder* outer = std::exchange(recorder, nullptr);
        ~Pause() { recorder = outer; }
    } pause;
    return T();
}

template <class T>
FieldList Record()
{
    alignas(T) std::byte memory[sizeof(T)];
    Recorder recording{memory, {}};
    Recorder* const outer = std::exchange(recorder, &recording);
    T* const sample = new (memory) T;
    recorder = outer;
    sample->~T();
    Keep(typeid(T), recording.fields);
    return std::move(recording.fields);
}

}

template <class T>
const FieldList& FieldsOf()
{
    static const FieldList fields = field_notes::Record<T>();
    return fields;
}
