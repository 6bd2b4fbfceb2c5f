/*
 * Converts between JSON text and Value by way of Boost.JSON. Reading parses the text into a
 * temporary Boost tree, which ToValue copies into Values recursively. Writing sends a Value's
 * content through Writer, whose overloads append to one shared text and call each other for nested
 * lists and maps. Integers and doubles stay distinct both ways, so 1 and 1.0 do not turn into each
 * other.
 */
#include "engine/Json.h"

#include <boost/json.hpp>
#include <charconv>
#include <cmath>

namespace {
Value ToValue(const boost::json::value& json)
{
    switch (json.kind()) {
    case boost::json::kind::null: return {};
    case boost::json::kind::bool_: return json.get_bool();
    case boost::json::kind::int64: return json.get_int64();
    // Boost uses this kind only for integers too large for int64, such as 9223372036854775808; as
    // a double they may lose their last digits.
    case boost::json::kind::uint64: return static_cast<double>(json.get_uint64());
    case boost::json::kind::double_: return json.get_double();
    case boost::json::kind::string: return std::string(json.get_string());
    case boost::json::kind::array: {
        ValueList list;
        list.reserve(json.get_array().size());
        for (const auto& item : json.get_array()) list.push_back(ToValue(item));
        return list;
    }
    case boost::json::kind::object: {
        ValueMap map;
        map.Reserve(json.get_object().size());
        for (const auto& [key, item] : json.get_object()) map.Append(std::string(key), ToValue(item));
        return map;
    }
    }
    return {};
}

class Writer {
public:
    std::string text;

    void operator()(std::monostate) { text += "null"; }
    void operator()(bool value) { text += value ? "true" : "false"; }
    void operator()(std::int64_t value) { text += std::to_string(value); }
    void operator()(double value)
    {
        // JSON has no spelling for NaN or infinity, so these are read back as null.
        if (!std::isfinite(value)) {
            text += "null";
            return;
        }
        // A double that came from a float is written with a float's digits: 0.1, not 0.10000000149011612.
        char digits[40];
        const auto single = static_cast<float>(value);
        const auto end = static_cast<double>(single) == value
                             ? std::to_chars(digits, digits + sizeof digits, single).ptr
                             : std::to_chars(digits, digits + sizeof digits, value).ptr;
        const std::string_view written(digits, static_cast<std::size_t>(end - digits));
        text += written;
        // to_chars writes 3.0 as "3", which would be read back as an integer. "1e+20" has an
        // exponent and stays as it is.
        if (written.find_first_of(".e") == std::string_view::npos) text += ".0";
    }
    // Boost adds the quotes and escapes here, for keys as well as for values.
    void operator()(const std::string& value) { text += boost::json::serialize(boost::json::string_view(value)); }
    void operator()(const std::shared_ptr<ValueList>& list)
    {
        text += '[';
        for (const char* comma = ""; const Value& item : *list) {
            text += comma;
            // The visitor is passed by reference, so nested items append to this same text.
            std::visit(*this, item.content());
            comma = ",";
        }
        text += ']';
    }
    void operator()(const std::shared_ptr<ValueMap>& map) { (*this)(*map); }
    void operator()(const ValueMap& map)
    {
        text += '{';
        for (const char* comma = ""; const auto& [key, item] : map) {
            text += comma;
            (*this)(key);
            text += ':';
            std::visit(*this, item.content());
            comma = ",";
        }
        text += '}';
    }
    void operator()(const Vector3& vector)
    {
        (*this)(ValueMap{{"x", vector.x}, {"y", vector.y}, {"z", vector.z}});
    }
    void operator()(const DateTime& time) { (*this)(time.Text("yyyy-MM-dd HH:mm:ss")); }
};
}

std::optional<Value> Json::Read(std::string_view text)
{
    boost::system::error_code error;
    // Holds the memory of the parsed tree, so it must be declared before the tree and outlive it.
    // ToValue copies the strings out, so nothing in the result points here.
    boost::json::monotonic_resource memory;
    const auto json = boost::json::parse(boost::json::string_view(text.data(), text.size()), error, &memory);
    if (error) return std::nullopt;
    return ToValue(json);
}

std::string Json::Write(const Value& value)
{
    Writer writer;
    std::visit(writer, value.content());
    // A member is not moved implicitly on return; without the move the whole text would be copied.
    return std::move(writer.text);
}

std::string Json::Write(const ValueMap& map)
{
    Writer writer;
    writer(map);
    return std::move(writer.text);
}
