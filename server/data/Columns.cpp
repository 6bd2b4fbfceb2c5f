/*
 * Turns rows into JSON and back with Boost.JSON. A row's Describe calls a Columns object once for
 * each field; Writer copies the field into a JSON object, and Reader sets the field from one. So
 * one Describe serves both directions, and the rows need not know about JSON.
 */
#include "Columns.h"

#include <boost/json.hpp>
#include <stdexcept>

namespace server {
namespace json = boost::json;

namespace {
class Writer : public Columns {
public:
    json::object row;

    void operator()(const char* key, int& field) override { row[key] = field; }
    void operator()(const char* key, std::int64_t& field) override { row[key] = field; }
    void operator()(const char* key, double& field) override { row[key] = field; }
    void operator()(const char* key, bool& field) override { row[key] = field; }
    void operator()(const char* key, std::string& field) override { row[key] = field; }
    void operator()(const char* key, std::vector<int>& field) override { row[key] = json::value_from(field); }
    void operator()(const char* key, std::vector<std::string>& field) override { row[key] = json::value_from(field); }
};

class Reader : public Columns {
public:
    // Keeps a reference to the row, so the parsed JSON must live longer than the Reader.
    explicit Reader(const json::object& row, bool mayLack = true) : _row(row), _mayLack(mayLack) {}

    void operator()(const char* key, int& field) override { Take(key, field); }
    void operator()(const char* key, std::int64_t& field) override { Take(key, field); }
    void operator()(const char* key, double& field) override { Take(key, field); }
    void operator()(const char* key, bool& field) override { Take(key, field); }
    void operator()(const char* key, std::string& field) override { Take(key, field); }
    void operator()(const char* key, std::vector<int>& field) override { Take(key, field); }
    void operator()(const char* key, std::vector<std::string>& field) override { Take(key, field); }

private:
    template <class T>
    void Take(const char* key, T& field)
    {
        // A missing key leaves the field as it was, or throws if the row must be complete. A key
        // that is present must fit the type: the text "12" for an int throws, and so does null.
        // The error quotes the whole row, so that it can be found in a long file.
        if (const auto* value = _row.if_contains(key)) field = json::value_to<T>(*value);
        else if (!_mayLack)
            throw std::runtime_error(std::string("a row without ") + key + ": " + json::serialize(_row));
    }

    const json::object& _row;
    bool _mayLack;
};
}

std::string RowText::Write(const std::function<void(Columns&)>& describe)
{
    Writer writer;
    describe(writer);
    return json::serialize(writer.row);
}

void RowText::Read(std::string_view text, const std::function<void(Columns&)>& describe)
{
    // Kept in a variable because the reader refers into it. A text that is not a single JSON
    // object throws here or in the next line.
    const json::value value = json::parse(json::string_view(text.data(), text.size()));
    Reader reader(value.as_object());
    describe(reader);
}

void RowText::ReadList(std::string_view text, const std::function<void(Columns&)>& describeNext, bool mayLack)
{
    const json::value value = json::parse(json::string_view(text.data(), text.size()));
    for (const auto& row : value.as_array()) {
        Reader reader(row.as_object(), mayLack);
        // Called once for each element, in the order of the array; an empty array gives no call.
        // The callback must supply a new row each time, or the rows would overwrite each other.
        describeNext(reader);
    }
}
}
