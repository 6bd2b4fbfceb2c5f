#include "engine/Field.h"

#include <mutex>
#include <unordered_map>

namespace {
// Rows are also read on worker threads.
std::mutex mutex;
// Keyed by address, not by name: two .cpp files may each have a local type of the same name.
std::unordered_map<const std::type_info*, FieldList> known;
}

void field_notes::Keep(const std::type_info& type, const FieldList& fields)
{
    const std::lock_guard lock(mutex);
    known.emplace(&type, fields);
}

const FieldList* FindFieldsOf(const std::type_info& type)
{
    const std::lock_guard lock(mutex);
    const auto found = known.find(&type);
    return found == known.end() ? nullptr : &found->second;
}
