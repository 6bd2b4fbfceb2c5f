#pragma once

#include <cstddef>
#include <optional>
#include <string>
#include <string_view>
#include <type_traits>
#include <typeinfo>
#include <vector>

#include "engine/FieldKind.h"

// FIELD(type, names…) declares members that are filled by name: those of a row from the server's data, those of a
// component from its template, before `OnCreate`.
// - In a template, the attribute of that name gives the value, or the path of an object. Without one, a `Handle` gets
//   the object of that name below the component, ignoring case and underscores; a vector gets all objects of that name.
//   The template fails to build if a `Handle` finds none or two; an `Optional` may stay empty.
// - `Object::Clone` copies only these members. Handles into the original then point into the copy.
// - They are not filled in a component that code adds to an object.
// - Each starts as T(). Assign other defaults in the constructor's body: an initializer list would keep the name from
//   being recorded. One extra instance is constructed to record the names: constructors must have no side effects.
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

// The same for a type that FieldsOf has been called for; null for others.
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
    // A nested group has a list of its own: do not record its fields here.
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
