#pragma once

#include "engine/Value.h"

// What a server has answered, or a part of it.
class JsonClass {
public:
    JsonClass() = default;
    explicit JsonClass(Value jsonObject) : _jsonObject(std::move(jsonObject)) {}

    // Null if the value is missing, or of another type.
    std::shared_ptr<ValueMap> GetDictionary() const { return _jsonObject.Map(); }
    std::shared_ptr<ValueMap> GetDictionary(std::string_view key) const { return (*this)[key].Map(); }
    std::shared_ptr<ValueList> GetList(std::string_view key) const { return (*this)[key].List(); }
    const Value& operator[](std::string_view key) const;  // an empty value when it is missing

    // The same for required values: throw ValueError instead of returning null.
    const ValueMap& NeedDictionary() const;
    JsonClass NeedPart(std::string_view key) const;
    const ValueList& NeedList(std::string_view key) const;
    std::vector<int> NeedIds(std::string_view key) const;  // of the rows in that list
    std::string NeedText(std::string_view key) const;      // numbers as well
    int NeedId() const;                                    // of the row that this is

private:
    Value _jsonObject;
};
