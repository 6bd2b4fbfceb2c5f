/*
 * Stores one JSON-like value in a variant, and a map as a plain vector of pairs that keeps
 * insertion order. Lookups scan from the front, so the first of two equal keys wins. A list or map
 * passed by value moves into a new shared block, while one passed as a shared pointer stays shared
 * with the caller.
 */
#include "engine/Value.h"

#include <algorithm>

Value::Value() = default;
Value::Value(bool value) : _content(value) {}
// Widened, so that integers are found under As<std::int64_t>, whatever the caller passed.
Value::Value(int value) : _content(std::int64_t{value}) {}
Value::Value(std::int64_t value) : _content(value) {}
Value::Value(float value) : _content(double{value}) {}
Value::Value(double value) : _content(value) {}
// Without this overload a string literal would turn into a bool.
Value::Value(const char* value) : _content(std::string(value)) {}
Value::Value(std::string value) : _content(std::move(value)) {}
Value::Value(ValueList value) : _content(std::make_shared<ValueList>(std::move(value))) {}
Value::Value(ValueMap value) : _content(std::make_shared<ValueMap>(std::move(value))) {}
// A null pointer still counts as a list here: List() gives null, but IsNull() is false.
Value::Value(std::shared_ptr<ValueList> value) : _content(std::move(value)) {}
Value::Value(std::shared_ptr<ValueMap> value) : _content(std::move(value)) {}
Value::Value(Vector3 value) : _content(value) {}
Value::Value(DateTime value) : _content(value) {}

Value::Value(const Value&) = default;
Value::Value(Value&&) noexcept = default;
Value& Value::operator=(const Value&) = default;
Value& Value::operator=(Value&&) noexcept = default;
Value::~Value() = default;

ValueMap::ValueMap(std::initializer_list<std::pair<std::string, Value>> entries) : _entries(entries) {}

const Value* ValueMap::Find(std::string_view key) const
{
    for (const auto& [name, value] : _entries)
        if (name == key) return &value;
    return nullptr;
}

const Value& ValueMap::operator[](std::string_view key) const
{
    // Static, because a reference to it is returned. A missing key and a stored null look alike
    // here; Find tells them apart.
    static const Value kNone;
    const Value* value = Find(key);
    return value ? *value : kNone;
}

void ValueMap::Set(std::string key, Value value)
{
    for (auto& [name, old] : _entries) {
        if (name == key) {
            old = std::move(value);
            return;
        }
    }
    _entries.emplace_back(std::move(key), std::move(value));
}

void ValueMap::Append(std::string key, Value value) { _entries.emplace_back(std::move(key), std::move(value)); }

void ValueMap::Reserve(std::size_t entries) { _entries.reserve(entries); }

bool ValueMap::Remove(std::string_view key)
{
    // Erases duplicates made by Append too, and keeps the order of the rest.
    return std::erase_if(_entries, [&](const auto& entry) { return entry.first == key; }) > 0;
}

std::shared_ptr<ValueList> Value::List() const
{
    const auto* list = As<std::shared_ptr<ValueList>>();
    return list ? *list : nullptr;
}

std::shared_ptr<ValueMap> Value::Map() const
{
    const auto* map = As<std::shared_ptr<ValueMap>>();
    return map ? *map : nullptr;
}
