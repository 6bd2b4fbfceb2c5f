#pragma once

#include <cstdint>
#include <functional>
#include <string>
#include <string_view>
#include <type_traits>
#include <vector>

namespace server {
// Visits the fields of a row: the row's Describe() calls this for each field, with the field's key in JSON.
class Columns {
public:
    virtual ~Columns() = default;
    virtual void operator()(const char* key, int& field) = 0;
    virtual void operator()(const char* key, std::int64_t& field) = 0;
    virtual void operator()(const char* key, double& field) = 0;
    virtual void operator()(const char* key, bool& field) = 0;
    virtual void operator()(const char* key, std::string& field) = 0;
    virtual void operator()(const char* key, std::vector<int>& field) = 0;
    virtual void operator()(const char* key, std::vector<std::string>& field) = 0;

    template <class Enum>
        requires std::is_enum_v<Enum>
    void operator()(const char* key, Enum& field)
    {
        int number = static_cast<int>(field);
        (*this)(key, number);
        field = static_cast<Enum>(number);
    }
};

// Converts rows to and from JSON. Throws std::runtime_error if a text is invalid, or does not fit the row.
namespace RowText {
template <class Row>
concept Described = requires(Row row, Columns& column) { row.Describe(column); };

std::string Write(const std::function<void(Columns&)>& describe);
void Read(std::string_view text, const std::function<void(Columns&)>& describe);
void ReadList(std::string_view text, const std::function<void(Columns&)>& describeNext, bool mayLack = true);

template <Described Row>
std::string Write(const Row& row)
{
    return Write([&](Columns& column) { const_cast<Row&>(row).Describe(column); });
}

// Fields whose keys are missing keep their values.
template <Described Row>
void Read(std::string_view text, Row& row)
{
    Read(text, [&](Columns& column) { row.Describe(column); });
}

// Throws if a key is missing: nobody would notice the zeros of a misspelt one.
template <class Row>
std::vector<Row> ReadList(std::string_view text)
{
    std::vector<Row> rows;
    ReadList(text, [&](Columns& column) { rows.emplace_back().Describe(column); }, false);
    return rows;
}
}

// A list of rows, as one text.
class RowList {
public:
    void Add(std::string_view row) { (_text += _text.empty() ? '[' : ',') += row; }
    template <RowText::Described Row>
    void Add(const Row& row) { Add(RowText::Write(row)); }

    bool IsEmpty() const { return _text.empty(); }
    std::string Text() const { return IsEmpty() ? "[]" : _text + ']'; }

private:
    std::string _text;
};
}
