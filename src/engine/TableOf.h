#pragma once

#include <array>
#include <cstddef>

#include "engine/NameOf.h"

// A table with a row for each member of an enumeration. It does not compile if a member has no row, or two. A number
// that is no member gives the first row.
template <class Row, std::size_t Count>
class EnumTable {
public:
    using Key = decltype(Row::key);

    consteval explicit EnumTable(const Row (&rows)[Count])
    {
        for (std::size_t i = 0; i < Count; ++i) _rows[i] = rows[i];
        int members = 0;
        member_names::ForEach(member_names::kSpelling<Key>, [&](int offset, std::string_view) {
            ++members;
            if (CountRows(static_cast<Key>(kMemberRange<Key>.low + offset)) != 1) throw "a member has no row, or two";
        });
        if (members != Count) throw "a row belongs to no member";
    }

    constexpr const Row& operator[](Key key) const
    {
        const auto index = static_cast<std::size_t>(key);
        if (index < Count && _rows[index].key == key) return _rows[index];
        for (const Row& row : _rows)
            if (row.key == key) return row;
        return _rows[0];
    }

    constexpr const Row* begin() const { return _rows.data(); }
    constexpr const Row* end() const { return _rows.data() + Count; }

private:
    constexpr int CountRows(Key key) const
    {
        int rows = 0;
        for (const Row& row : _rows) rows += row.key == key;
        return rows;
    }

    std::array<Row, Count> _rows{};
};

template <class Row, std::size_t Count>
consteval EnumTable<Row, Count> TableOf(const Row (&rows)[Count])
{
    return EnumTable<Row, Count>(rows);
}

// A table with only a text in each row: kNames[member].label
template <class Enum>
struct LabelRow { Enum key; const char* label; };

template <class Enum, std::size_t Count>
consteval EnumTable<LabelRow<Enum>, Count> LabelsOf(const LabelRow<Enum> (&rows)[Count])
{
    return EnumTable<LabelRow<Enum>, Count>(rows);
}
