#pragma once

#include <stdexcept>
#include <string_view>

#include "engine/Value.h"

// Thrown when a value cannot be stored in its field.
struct ValueError : std::runtime_error {
    enum class Kind {
        Format,       // a text that cannot be read as a number or a bool
        Overflow,     // a number too large for its field
        Cast,         // a list in place of a number, for example
        MissingKey,   // a row without "id"
        MissingValue  // a row whose "id" is null
    };
    ValueError(Kind kind, std::string_view what);

    Kind kind;
};

// An object whose fields are read and written by name. Create it with NewRow, which registers the fields.
class StoredRow {
public:
    virtual ~StoredRow() = default;

    // All fields in the order of their declaration, as the row's file holds them and as we send them.
    ValueMap StoredFields() const;
    void RestoreFields(const ValueMap& stored) { Fill(stored, Nulls::Skip); }

    // Whether `stored` probably comes from this class: at least half of its keys must be fields. Another release of the
    // game differs in a few fields, another class in most.
    bool Knows(const ValueMap& stored) const;

    // The "id" by which rows are matched; 0 if it is not a whole number. Throws ValueError if it is missing or null.
    static int IdOf(const ValueMap& values);

    // Converts as a field of type T does; T is int, float, bool or std::string. Throws a ValueError that names `what`.
    template <class T>
    static T Convert(const Value& value, std::string_view what);

protected:
    enum class Nulls {
        Skip,  // a null leaves the field as it is
        Take   // a null empties a text; any other field throws ValueError
    };
    // Converts and stores each value whose key names a field, in the order of the keys. Throws ValueError at the first
    // that does not fit; what came before it stays.
    void Fill(const ValueMap& values, Nulls nulls);
};
