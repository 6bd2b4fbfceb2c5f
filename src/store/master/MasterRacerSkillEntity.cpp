/*
 * Parses the rules of a skill from its additionalInfo text, and works out their joint effect in a
 * given race. OnAfterDeserialize turns each rule into a Parameter, using tables that tie a key to
 * a member. GetParameter then tests the conditions of each against a Situation, and merges those
 * that hold. The parsed list must therefore be renewed whenever the text changes.
 */
#include "store/master/MasterRacerSkillEntity.h"

#include <algorithm>

#include "framework/GameConstants.h"
#include "store/master/SkillRule.h"

namespace {
using Parameter = MasterRacerSkillEntity::Parameter;
using Condition = MasterRacerSkillEntity::Condition;
using Situation = MasterRacerSkillEntity::Situation;

// Both Parse and Merge go through this table and kFlags, so an amount or flag missing here would
// be neither read nor merged.
constexpr SkillWord<Parameter, int> kAmounts[] = {
    {"speed", &Parameter::speed},           {"stamina", &Parameter::stamina},
    {"spirit", &Parameter::spirit},         {"acceleration", &Parameter::acceleration},
    {"exhaustion", &Parameter::exhaustion}, {"late_start_add_rate", &Parameter::lateStartAddRate},
};
constexpr SkillWord<Parameter, bool> kFlags[] = {
    {"disable_late_start", &Parameter::isDisableLateStart},
    {"enable_fast_start", &Parameter::isEnableFastStart},
    {"enable_quick_run", &Parameter::isEnableQuickRun},
};
constexpr SkillWord<Condition, int> kConditions[] = {
    {"racecourse_condition", &Condition::raceCourceCondition},
    {"weather", &Condition::raceCourceWeather},
    {"season", &Condition::season},
    {"is_slope", &Condition::isSlope},
    {"is_turn", &Condition::isTurn},
    {"is_holiday_break", &Condition::isHolidayBreak},
    {"is_slow_pace", &Condition::isSlowPace},
    {"random", &Condition::randomRate},
    {"popularity", &Condition::popularity},
    {"race_grade", &Condition::raceGrade},
};

Parameter Parse(const SkillRule& rule)
{
    Parameter parameter;
    SetSkillWord(kAmounts, rule.key, parameter, rule.value);
    // The key alone switches a flag on; the rule's value plays no part.
    SetSkillWord(kFlags, rule.key, parameter, true);
    if (rule.key == "strategy") parameter.strategy = rule.value;
    for (const auto& [key, value] : rule.conditions) SetSkillWord(kConditions, key, parameter.condition, value);
    parameter.condition.count = static_cast<int>(rule.conditions.size());
    return parameter;
}

// Adds up the conditions that hold. A member with its initial value adds nothing, so the sum
// reaches condition.count only if all that the rule lists are met: with weather and season listed
// and only the season right, it is 1 against 2.
int CountSatisfied(const Condition& condition, const Situation& situation)
{
    const auto is = [](int wanted, auto actual, auto any) {
        return wanted != static_cast<int>(any) && wanted == static_cast<int>(actual);
    };
    // For isTurn, 1 asks for clockwise and 0 for the other way, while -1 matches neither. Slope,
    // holiday break and slow pace can only be met when 1 is asked for. A random rate of 30 holds
    // for rolls 1 to 30.
    return is(condition.raceCourceCondition, situation.raceCourceCondition, RaceCourseConditionEnum::None) +
           is(condition.raceCourceWeather, situation.raceCourceWeather, RacecourseWeatherEnum::None) +
           is(condition.season, situation.season, SeasonEnum::None) +
           is(condition.raceGrade, situation.raceGrade, 0) + is(condition.popularity, situation.popularity, 0) +
           (condition.isTurn == (situation.isClockwise ? 1 : 0)) +
           (condition.isSlope == 1 && situation.hasSlopedStraight) +
           (condition.isHolidayBreak == 1 && situation.isResting) +
           (condition.isSlowPace == 1 && situation.isSlowPace) +
           (condition.randomRate != 0 && situation.roll <= condition.randomRate);
}

// The server has already decided whether these skills take effect, so their conditions are not checked.
const bool* FindDrawnFlag(int skillId, const Situation& situation)
{
    // Returns a pointer so that null can mean that the skill is none of these, and its conditions
    // decide.
    switch (skillId) {
    case GameConstants::Value::SkillIdFastStart: return &situation.isRocketStart;
    case GameConstants::Value::SkillIdQuickRun: return &situation.isQuickRun;
    case GameConstants::Value::SkillIdExplosiveRun: return &situation.isExplosiveRun;
    default: return nullptr;
    }
}

bool IsSatisfied(int skillId, const Condition& condition, const Situation& situation)
{
    // Comes first, so a rule without conditions holds even for a skill that the server draws.
    if (condition.count == 0) return true;
    if (const bool* drawn = FindDrawnFlag(skillId, situation)) return *drawn;
    return CountSatisfied(condition, situation) == condition.count;
}
}

// Leaves isEnabled and condition alone: the first is set by GetParameter, and the second has no
// meaning for a sum of rules.
void MasterRacerSkillEntity::Parameter::Merge(const Parameter& other)
{
    for (const auto& amount : kAmounts) this->*amount.member += other.*amount.member;
    for (const auto& flag : kFlags) this->*flag.member |= other.*flag.member;
    if (other.strategy != 0) strategy = other.strategy;
}

Parameter MasterRacerSkillEntity::GetParameter(const Situation& situation) const
{
    // If no rule holds, this stays at its defaults with isEnabled false. If two hold, with speed
    // 10 and speed 5, it ends with speed 15.
    Parameter result;
    for (const Parameter& effect : _parameterList) {
        if (!IsSatisfied(Id(), effect.condition, situation)) continue;
        result.isEnabled = true;
        result.Merge(effect);
    }
    return result;
}

void MasterRacerSkillEntity::UpdateField(const ValueMap& values)
{
    BaseEntity::UpdateField(values);
    // Follows the base call, so that the rules come from the updated text.
    OnAfterDeserialize();
}

void MasterRacerSkillEntity::OnAfterDeserialize()
{
    const auto rules = SkillRule::ReadAll(additionalInfo, {"key", "value", "condition"});
    // Without this, a second update would add the rules again and double their amounts.
    _parameterList.clear();
    std::ranges::transform(rules, std::back_inserter(_parameterList), Parse);
}
