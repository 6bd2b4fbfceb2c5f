/*
 * Parses the rules of a jockey skill from the JSON in additionalInfo and applies them to a race
 * situation. UpdateField reads the rules and throws on a broken one; GetParameter then checks the
 * conditions of each effect and adds up those that hold. The tests share one situation and vary
 * the rules.
 */
#include "store/master/MasterJockeySkillEntity.h"

#include <gtest/gtest.h>

namespace {
// Wraps the given effects in a whole rule, so several can be passed as one text separated by
// commas.
Row<MasterJockeySkillEntity> Skill(const std::string& effects)
{
    auto skill = NewRow<MasterJockeySkillEntity>();
    skill->UpdateField({{"id", 1}, {"additionalInfo", R"({"effects": [)" + effects + "]}"}});
    return skill;
}

const MasterJockeySkillEntity::Situation kSituation{.raceGrade = 1, .raceAge = 2, .sex = 2, .form = 9, .strategy = 1};
}

TEST(MasterJockeySkillEntity, EffectsAreWorthTheJockey)
{
    const auto skill = Skill(R"({"key": "speed", "condition": []}, {"key": "form_sub", "condition": [{}]},
                                {"key": "disable_late_start", "condition": []}, {"key": "sing", "condition": []})");
    // The amount 20 is added for speed and subtracted for form_sub. An empty condition object
    // holds, and the unknown effect sing is ignored without disabling the rest.
    const auto result = skill->GetParameter(kSituation, 20);
    EXPECT_EQ(result.speed, 20);
    EXPECT_EQ(result.stamina, 0);
    EXPECT_EQ(result.formAdd, -20);
    EXPECT_TRUE(result.isDisableLateStart);
    EXPECT_TRUE(result.isEnabled);
}

TEST(MasterJockeySkillEntity, AllConditionsMustHold)
{
    // The form is 9 and both comparisons are strict: less than 10 and greater than 8 hold, while 9
    // fails either way. A sex of 0 is no wildcard, and an unknown condition does not hold.
    const struct { std::string conditions; bool holds; } cases[] = {
        {R"({"key": "sex", "value": "2"}, {"key": "strategy", "value": "1"})", true},
        {R"({"key": "sex", "value": "2"}, {"key": "strategy", "value": "2"})", false},
        {R"({"key": "race_grade", "value": "1"}, {"key": "age", "value": "2"})", true},
        {R"({"key": "form_less", "value": "10"}, {"key": "form_greater", "value": "8"})", true},
        {R"({"key": "form_less", "value": "9"})", false},
        {R"({"key": "form_greater", "value": "9"})", false},
        {R"({"key": "sex", "value": "0"})", false},
        {R"({"key": "moon", "value": "1"})", false},
    };
    for (const auto& [conditions, holds] : cases) {
        const auto skill = Skill(R"({"key": "speed", "condition": [)" + conditions + "]}");
        EXPECT_EQ(skill->GetParameter(kSituation, 1).isEnabled, holds) << conditions;
    }
}

TEST(MasterJockeySkillEntity, ABrokenRuleIsReported)
{
    // In turn: effects missing, not a list, or holding a bare text; then a condition missing or
    // not a list; last, a value that is no number or is absent. The error comes from UpdateField,
    // before the skill is ever used.
    for (const std::string rule : {
             R"({"effect": []})", R"({"effects": 3})", R"({"effects": ["speed"]})",
             R"({"effects": [{"key": "speed"}]})",
             R"({"effects": [{"key": "speed", "condition": "none"}]})",
             R"({"effects": [{"key": "speed", "condition": [{"key": "sex", "value": "female"}]}]})",
             R"({"effects": [{"key": "speed", "condition": [{"key": "sex"}]}]})",
         }) {
        auto skill = NewRow<MasterJockeySkillEntity>();
        EXPECT_THROW(skill->UpdateField({{"additionalInfo", rule}}), ValueError) << rule;
    }
}
