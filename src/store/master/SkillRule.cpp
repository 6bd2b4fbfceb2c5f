/*
 * Turns the JSON text of a skill's effects into rules. ReadAll checks the outer object, then
 * passes each effect, and each condition that is not empty, to ReadPhrase. That checks the keys
 * before it fills a row, whose values then go into the rule.
 */
#include "store/master/SkillRule.h"

#include "engine/Json.h"
#include "store/BaseEntity.h"

namespace {
// An effect or a condition: the master data write both in the same form.
class Phrase : public BaseEntity {
public:
    FIELD(std::string, key);
    FIELD(int, value);
    FIELD(ValueList, condition);
};

Row<Phrase> ReadPhrase(const Value& text, SkillRule::Keys keys)
{
    const auto map = text.Map();
    if (!map) throw ValueError(ValueError::Kind::Cast, "effects");
    for (const std::string_view key : keys)
        if (!map->Contains(key)) throw ValueError(ValueError::Kind::MissingKey, key);

    auto phrase = NewRow<Phrase>();
    phrase->UpdateField(*map);
    return phrase;
}

bool IsEmpty(const Value& text) { return text.Map() && text.Map()->empty(); }
}

std::vector<SkillRule> SkillRule::ReadAll(const std::string& text, Keys effectKeys)
{
    const Value content = Json::Read(text).value_or(Value());
    // Text that is not JSON, is no object or is {} gives no rules, while an object whose effects
    // are not a list is an error.
    if (!content.Map() || IsEmpty(content)) return {};
    const auto effects = (*content.Map())["effects"].List();
    if (!effects) throw ValueError(ValueError::Kind::MissingKey, "effects");

    std::vector<SkillRule> rules;
    for (const Value& effect : *effects) {
        const auto phrase = ReadPhrase(effect, effectKeys);
        // The reference holds while the conditions are added, since the list of rules does not
        // grow until the next effect.
        SkillRule& rule = rules.emplace_back(phrase->key, phrase->value);
        for (const Value& condition : phrase->condition) {
            // {} stands for no condition; ReadPhrase would throw over its missing keys.
            if (IsEmpty(condition)) continue;
            const auto stated = ReadPhrase(condition, {"key", "value"});
            rule.conditions.push_back({stated->key, stated->value});
        }
    }
    return rules;
}
