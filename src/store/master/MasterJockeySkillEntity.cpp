/*
 * Turns the rule text of a jockey's skill into a list of effects, and sums up those that apply in
 * a given race. OnAfterDeserialize() parses the text once per load or refill, with the word tables
 * linking each key to a member. GetParameter() then tests each effect's conditions against the
 * situation, merges the matching ones and scales the amounts by the jockey's value. The same
 * tables drive both parsing and merging, so a word added to the amounts or flags takes part in
 * both.
 */
#include "store/master/MasterJockeySkillEntity.h"

#include <algorithm>

#include "store/master/SkillRule.h"

namespace {
using Parameter = MasterJockeySkillEntity::Parameter;
using Condition = MasterJockeySkillEntity::Condition;

// Parsing stores only 1 for these words; the real size comes from the jockey's value in
// GetParameter().
constexpr SkillWord<Parameter, int> kAmounts[] = {
    {"speed", &Parameter::speed},       {"stamina", &Parameter::stamina},
    {"spirit", &Parameter::spirit},     {"acceleration", &Parameter::acceleration},
    {"distance", &Parameter::distance}, {"flexibility", &Parameter::flexibility},
    {"form_add", &Parameter::formAdd},  {"form_set", &Parameter::form},
};
constexpr SkillWord<Parameter, bool> kFlags[] = {
    {"disable_late_start", &Parameter::isDisableLateStart},
    {"disable_quick_run", &Parameter::isDisableQuickRun},
    {"random", &Parameter::isRandom},
};
// Unlike the effect words, these take their value from the rule itself.
constexpr SkillWord<Condition, int> kConditions[] = {
    {"race_grade", &Condition::raceGrade},     {"age", &Condition::raceAge},
    {"sex", &Condition::sex},                  {"form_less", &Condition::formLess},
    {"form_greater", &Condition::formGreater}, {"strategy", &Condition::strategy},
};

Parameter Parse(const SkillRule& rule)
{
    Parameter parameter;
    SetSkillWord(kAmounts, rule.key, parameter, 1);
    SetSkillWord(kFlags, rule.key, parameter, true);
    // Shares formAdd with "form_add" but points the other way, so it cannot be a table entry,
    // which would store 1.
    if (rule.key == "form_sub") parameter.formAdd = -1;
    for (const auto& [key, value] : rule.conditions) SetSkillWord(kConditions, key, parameter.condition, value);
    // Counts what the rule lists, not what was recognised, so a rule with an unknown condition
    // never applies instead of applying too widely.
    parameter.condition.count = static_cast<int>(rule.conditions.size());
    return parameter;
}

bool IsSatisfied(const Condition& condition, const MasterJockeySkillEntity::Situation& situation)
{
    const auto is = [](int wanted, int actual) { return wanted != 0 && wanted == actual; };
    // Each condition that is set and met adds 1, and all must be met to reach count. With sex and
    // form_less 3 in the rule, count is 2; the right sex and form 2 give 1 + 1, but form 3 gives
    // only 1. A rule without conditions has 0 on both sides and always applies. A condition whose
    // wanted value is 0 is never met, though it is counted.
    return condition.count == is(condition.raceGrade, situation.raceGrade) + is(condition.raceAge, situation.raceAge) +
                                  is(condition.sex, situation.sex) + is(condition.strategy, situation.strategy) +
                                  (condition.formLess != 0 && situation.form < condition.formLess) +
                                  (condition.formGreater != 0 && situation.form > condition.formGreater);
}
}

Parameter MasterJockeySkillEntity::GetParameter(const Situation& situation, int jockeyValue) const
{
    Parameter result;
    for (const Parameter& effect : _parameterList) {
        if (!IsSatisfied(effect.condition, situation)) continue;
        result.isEnabled = true;
        // Amounts are still 0, 1 or -1 here, so merging with OR does not add up: two matching
        // speed rules give 1, not 2. If form_add and form_sub both match, 1 | -1 gives -1 and the
        // reduction wins.
        for (const auto& amount : kAmounts) result.*amount.member |= effect.*amount.member;
        for (const auto& flag : kFlags) result.*flag.member |= effect.*flag.member;
    }
    // Scaling comes after merging, since OR works only on the unit steps. With a value of 5, speed
    // 1 becomes 5 and formAdd -1 becomes -5. Flags are not scaled.
    for (const auto& amount : kAmounts) result.*amount.member *= jockeyValue;
    return result;
}

void MasterJockeySkillEntity::UpdateField(const ValueMap& values)
{
    // The base must store the new additionalInfo first, because the effects are parsed from it.
    BaseEntity::UpdateField(values);
    OnAfterDeserialize();
}

void MasterJockeySkillEntity::OnAfterDeserialize()
{
    const auto rules = SkillRule::ReadAll(additionalInfo, {"key", "condition"});
    if (rules.empty()) return;
    // The row may be refilled, so the old effects go first; otherwise they would pile up next to
    // the new ones.
    _parameterList.clear();
    std::ranges::transform(rules, std::back_inserter(_parameterList), Parse);
}
