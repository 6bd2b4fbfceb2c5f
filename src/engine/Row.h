#pragma once

#include <memory>
#include <stdexcept>
#include <string>
#include <type_traits>

#include "engine/ClassName.h"
#include "engine/Field.h"

// Thrown by the use of a row that is none.
struct EmptyRow : std::logic_error {
    explicit EmptyRow(std::string_view target)
        : std::logic_error("a Row<" + std::string(target) + "> was used that is none")
    {
    }
};

// Points to what lies in a table, and keeps it alive when the table lets it go. `if (x)` asks whether it is there;
// `x->` uses it, and throws when it is not.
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

    friend bool operator==(const Row&, const Row&) = default;  // the same row, not an equal one

    // The same row as what it is known to be.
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

// A row that lies in no table yet.
template <class T>
Row<T> NewRow()
{
    FieldsOf<T>();  // from now on it can be filled by the names of its fields
    return Row<T>(std::make_shared<T>());
}
