/*
 * Translates between the names and offsets of enumeration members, with two maps for each spelling
 * that are filled at its first use in a thread.
 */
#include "engine/NameOf.h"

#include <unordered_map>

namespace {
struct Names {
    std::unordered_map<int, std::string_view> byOffset;
    std::unordered_map<std::string_view, int> byName;
};

// Cached by address: each enumeration has one constant spelling.
const Names& NamesOf(std::string_view spelling)
{
    // One cache per thread, so no lock is needed.
    thread_local std::unordered_map<const char*, Names> known;
    const auto [found, isNew] = known.try_emplace(spelling.data());
    if (isNew) {
        // The stored names are views into the spelling, which must therefore outlive the cache, as
        // the constant kSpelling does.
        member_names::ForEach(spelling, [&names = found->second](int offset, std::string_view name) {
            names.byOffset.emplace(offset, name);
            names.byName.emplace(name, offset);
        });
    }
    return found->second;
}
}

std::string_view member_names::Find(std::string_view spelling, int offset)
{
    const auto& names = NamesOf(spelling).byOffset;
    const auto found = names.find(offset);
    return found == names.end() ? std::string_view() : found->second;
}

int member_names::FindOffset(std::string_view spelling, std::string_view name)
{
    const auto& names = NamesOf(spelling).byName;
    const auto found = names.find(name);
    // Real offsets start at 0, so -1 cannot be mistaken for one.
    return found == names.end() ? -1 : found->second;
}
