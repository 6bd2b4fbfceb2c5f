#pragma once

#include <initializer_list>
#include <string>
#include <string_view>
#include <vector>

// One effect of a skill and its conditions, with the keys that the master data use.
struct SkillRule {
    struct Condition { std::string key; int value; };

    std::string key;
    int value = 0;  // for slugs' skills only; the effects of a jockey's skill depend on the jockey's value
    std::vector<Condition> conditions;

    // {"effects": [{"key": …, "value": …, "condition": [{"key": …, "value": …}]}]}
    // Throws ValueError when a part is missing or has the wrong type. Each effect must have all `effectKeys`.
    using Keys = std::initializer_list<std::string_view>;
    static std::vector<SkillRule> ReadAll(const std::string& text, Keys effectKeys);
};

// A key of these rules, and the member of a skill that it sets.
template <class Skill, class Member>
struct SkillWord { std::string_view key; Member Skill::*member; };

template <class Skill, class Member, std::size_t Count>
void SetSkillWord(const SkillWord<Skill, Member> (&words)[Count], std::string_view key, Skill& skill, Member value)
{
    for (const auto& word : words)
        if (word.key == key) skill.*word.member = value;
}
