#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

// One effect of a skill and all that must be true for it, in the words of the master data.
struct SkillRule {
    struct Condition { std::string key; int value; };

    std::string key;
    int value = 0;  // of a slug's skill; what a jockey's is worth depends on the jockey
    std::vector<Condition> conditions;

    // {"effects": [{"key": …, "value": …, "condition": [{"key": …, "value": …}]}]}
    // Throws ValueError when a part is missing or of another kind. `effectKeys` are those that no effect may lack.
    using Keys = std::initializer_list<std::string_view>;
    static std::vector<SkillRule> ReadAll(const std::string& text, Keys effectKeys);
};

// A word of these rules, and the member of a skill that it sets.
template <class Skill, class Member>
struct SkillWord { std::string_view key; Member Skill::*member; };

template <class Skill, class Member, std::size_t Count>
void SetSkillWord(const SkillWord<Skill, Member> (&words)[Count], std::string_view key, Skill& skill, Member value)
{
    for (const auto& word : words)
        if (word.key == key) skill.*word.member = value;
}
