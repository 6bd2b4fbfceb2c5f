#pragma once

#include <stdexcept>
#include <string_view>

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
    ValueError(Kind kind, std::string_view what);

    Kind kind;
};

// What is filled and written down by the names of its fields: NewRow makes one.
class StoredRow {
public:
    virtual ~StoredRow() = default;

    // All fields in the order of their declaration, as the row's file holds them and as we send them.
    ValueMap StoredFields() const;
    void RestoreFields(const ValueMap& stored) { Fill(stored, Nulls::Skip); }

    // Whether these may have been written down by such a row: releases differ in a few fields, classes in most.
    bool Knows(const ValueMap& stored) const;

    // The whole number in the text form of "id", by which rows are merged; 0 when it is none. Throws ValueError when
    // "id" is missing or null.
    static int IdOf(const ValueMap& values);

    // As a field of that type takes it: int, float, bool or a text. `what` is named when it does not fit.
    template <class T>
    static T Convert(const Value& value, std::string_view what);

protected:
    enum class Nulls {
        Skip,  // a null leaves the field as it is
        Take   // a text becomes empty, all else refuses it
    };
    // Converts and stores each value whose key names a field, in the order of the keys. Throws ValueError at the first
    // that does not fit; what came before it stays.
    void Fill(const ValueMap& values, Nulls nulls);
};
