/*
 * Reads rows, lists and ids out of a parsed JSON value. The required readers rest on Need, which
 * turns a null part into a ValueError that carries the key, while the optional lookup yields an
 * empty value even if there is no map at all.
 */
#include "net/JsonClass.h"

#include "store/StoredRow.h"

namespace {
template <class Part>
const Part& Need(const std::shared_ptr<Part>& part, std::string_view key)
{
    if (!part) throw ValueError(ValueError::Kind::MissingKey, key);
    return *part;
}
}

const Value& JsonClass::operator[](std::string_view key) const
{
    // Static, because the caller gets a reference to it.
    static const Value kNone;
    const auto map = GetDictionary();
    return map ? (*map)[key] : kNone;
}

const ValueMap& JsonClass::NeedDictionary() const { return Need(GetDictionary(), "a row"); }

JsonClass JsonClass::NeedPart(std::string_view key) const
{
    Need(GetDictionary(key), key);
    return JsonClass((*this)[key]);
}

const ValueList& JsonClass::NeedList(std::string_view key) const { return Need(GetList(key), key); }

std::vector<int> JsonClass::NeedIds(std::string_view key) const
{
    std::vector<int> ids;
    // A row that is no dictionary throws, so no partial list is returned.
    for (const Value& row : NeedList(key)) ids.push_back(JsonClass(row).NeedId());
    return ids;
}

std::string JsonClass::NeedText(std::string_view key) const
{
    const Value& value = (*this)[key];
    if (value.IsNull()) throw ValueError(ValueError::Kind::MissingKey, key);
    return StoredRow::Convert<std::string>(value, key);
}

int JsonClass::NeedId() const { return StoredRow::IdOf(NeedDictionary()); }
