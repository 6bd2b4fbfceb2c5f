#pragma once

#include <cstdint>
#include <initializer_list>
#include <memory>
#include <string>
#include <string_view>
#include <utility>
#include <variant>
#include <vector>

#include "engine/DateTime.h"
#include "engine/Vector.h"

class Value;
class ValueMap;
using ValueList = std::vector<Value>;

// A value from or for the server, as in JSON. Copies share their list or map: a change is seen in all of them.
class Value {
public:
    using Content = std::variant<std::monostate, bool, std::int64_t, double, std::string, std::shared_ptr<ValueList>,
                                 std::shared_ptr<ValueMap>, Vector3, DateTime>;

    // Defined in Value.cpp to save compile time: nearly every file includes this one.
    Value();
    Value(bool value);
    Value(int value);
    Value(std::int64_t value);
    Value(float value);
    Value(double value);
    Value(const char* value);
    Value(std::string value);
    Value(ValueList value);
    Value(ValueMap value);
    Value(std::shared_ptr<ValueList> value);
    Value(std::shared_ptr<ValueMap> value);
    Value(Vector3 value);
    Value(DateTime value);

    Value(const Value&);
    Value(Value&&) noexcept;
    Value& operator=(const Value&);
    Value& operator=(Value&&) noexcept;
    ~Value();

    bool IsNull() const { return std::holds_alternative<std::monostate>(_content); }
    template <class T>
    const T* As() const { return std::get_if<T>(&_content); }  // null if it is of another type

    const std::string* Text() const { return As<std::string>(); }
    std::shared_ptr<ValueList> List() const;  // null if it is no list
    std::shared_ptr<ValueMap> Map() const;
    const Content& content() const { return _content; }

private:
    Content _content;
};

// Keys and their values, in the order in which they came.
class ValueMap {
public:
    ValueMap() = default;
    ValueMap(std::initializer_list<std::pair<std::string, Value>> entries);

    const Value* Find(std::string_view key) const;  // null if the key is missing
    const Value& operator[](std::string_view key) const;  // a null value if the key is missing
    void Set(std::string key, Value value);         // replaces in place, or appends
    void Append(std::string key, Value value);      // without a search: the key must be new
    void Reserve(std::size_t entries);
    bool Remove(std::string_view key);
    bool Contains(std::string_view key) const { return Find(key) != nullptr; }

    std::size_t size() const { return _entries.size(); }
    bool empty() const { return _entries.empty(); }
    auto begin() const { return _entries.begin(); }
    auto end() const { return _entries.end(); }

private:
    std::vector<std::pair<std::string, Value>> _entries;
};
