#pragma once

#include <stdexcept>
#include <string_view>
#include <typeinfo>
#include <unordered_map>

#include "engine/Field.h"
#include "engine/Value.h"

// A value that does not fit where it belongs.
struct ValueError : std::runtime_error {
    enum class Kind {
        Format,       // a text that is no number, or no truth
        Overflow,     // a number too large for its field
        Cast,         // a list in place of a number, for example
        MissingKey,   // a row without "id"
        MissingValue  // a row whose "id" is null
    };
    ValueError(Kind kind, std::string_view key);

    Kind kind;
};

// The fields of a row class as the server, the table's file and our own requests see them.
class RowFields {
public:
    enum class Nulls {
        Skip,  // a null leaves the field as it is
        Take   // a text becomes empty, all else refuses it
    };

    // Of a class that a table or NewRow has made a row of.
    static const RowFields& Of(const std::type_info& rowClass);

    // Converts and stores each value whose key names a field, in the order of the keys. Throws ValueError at the first
    // that does not fit; what came before it stays.
    void Fill(void* row, const ValueMap& values, Nulls nulls) const;
    ValueMap Read(const void* row) const;  // all fields, in the order of their declaration

private:
    explicit RowFields(const FieldList& fields);

    const FieldList& _fields;
    std::unordered_map<std::string_view, std::size_t> _places;
};
