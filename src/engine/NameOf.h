#pragma once

#include <array>
#include <string>
#include <string_view>
#include <utility>
#include <vector>

// The names of enumeration members as texts, taken from the compiler: names are data in this game.

// The range of numbers in which members are looked for. An enumeration with members outside it declares its own:
// template <> inline constexpr MemberRange kMemberRange<ResultCodeType>{2101, 9201};
struct MemberRange { int low, high; };
template <class Enum>
inline constexpr MemberRange kMemberRange{-1, 180};

namespace member_names {

template <auto... Members>
constexpr std::string_view Spell() { return __PRETTY_FUNCTION__; }

template <class Enum, int Low, int... Steps>
constexpr std::string_view SpellAll(std::integer_sequence<int, Steps...>)
{
    return Spell<static_cast<Enum>(Low + Steps)...>();
}

// One text with all numbers of the range, in order: "<SeasonEnum::Spring, (SeasonEnum)7, …>".
template <class Enum>
inline constexpr std::string_view kSpelling = SpellAll<Enum, kMemberRange<Enum>.low>(
    std::make_integer_sequence<int, kMemberRange<Enum>.high - kMemberRange<Enum>.low + 1>());

// Calls f(offset from the range's low end, name) for each member in a spelling.
template <class F>
constexpr void ForEach(std::string_view spelling, F f)
{
    std::size_t start = spelling.find("Members = <") + 11;
    const auto first = spelling.substr(start, spelling.find_first_of(",>", start) - start);
    const std::size_t prefix = first.find_last_of("):") + 1;  // "(SeasonEnum)" is as long as "SeasonEnum::"
    for (int offset = 0;; ++offset) {
        const std::size_t name = start + prefix;
        std::size_t end = name;
        while (spelling[end] != ',' && spelling[end] != '>') ++end;
        if (spelling[name - 1] == ':') f(offset, spelling.substr(name, end - name));
        if (spelling[end] == '>') return;
        start = end + 2;
    }
}

std::string_view Find(std::string_view spelling, int offset);
int FindOffset(std::string_view spelling, std::string_view name);

}

// All members of an enumeration, from the lowest number to the highest.
template <class Enum>
const std::vector<Enum>& MembersOf()
{
    static const std::vector<Enum> members = [] {
        std::vector<Enum> all;
        member_names::ForEach(member_names::kSpelling<Enum>, [&](int offset, std::string_view) {
            all.push_back(static_cast<Enum>(kMemberRange<Enum>.low + offset));
        });
        return all;
    }();
    return members;
}

// Empty for a number that is no member.
template <class Enum>
std::string NameOf(Enum member)
{
    return std::string(member_names::Find(member_names::kSpelling<Enum>,
                                          static_cast<int>(member) - kMemberRange<Enum>.low));
}
