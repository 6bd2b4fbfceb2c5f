#pragma once

#include <memory>
#include <stdexcept>
#include <string>
#include <type_traits>

#include "engine/ClassName.h"
#include "engine/Field.h"

// Thrown when an empty Row is used.
struct EmptyRow : std::logic_error {
    explicit EmptyRow(std::string_view target)
        : std::logic_error("a Row<" + std::string(target) + "> was used that is none")
    {
    }
};

// A shared pointer to a row of a table: the row stays alive after the table has dropped it. `x->` throws EmptyRow if it
// is empty.
template <class T>
class Row {
public:
    Row() = default;
    Row(std::nullptr_t) {}
    explicit Row(std::shared_ptr<T> row) : _row(std::move(row)) {}
    template <class Derived>
        requires(!std::is_same_v<Derived, T> && std::is_convertible_v<Derived*, T*>)
    Row(const Row<Derived>& other) : _row(other._row)
    {
    }

    explicit operator bool() const { return _row != nullptr; }
    T* get() const { return _row.get(); }
    T* operator->() const { return &**this; }
    T& operator*() const
    {
        if (!_row) throw EmptyRow(ClassName<T>());
        return *_row;
    }

    friend bool operator==(const Row&, const Row&) = default;  // compares identity, not content

    // The same row as a Derived. Not checked: the caller must know that it is one.
    template <class Derived>
    Row<Derived> As() const
    {
        return Row<Derived>(std::static_pointer_cast<Derived>(_row));
    }

private:
    template <class Other>
    friend class Row;

    std::shared_ptr<T> _row;
};

// Makes a row that is in no table yet.
template <class T>
Row<T> NewRow()
{
    FieldsOf<T>();  // records the fields of T, for FindFieldsOf
    return Row<T>(std::make_shared<T>());
}
