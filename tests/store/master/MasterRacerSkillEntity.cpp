/*
 * Checks how a racer's skill turns the JSON in its additionalInfo field into race parameters. Two
 * helpers put that JSON together as text, a row is filled with it, and GetParameter weighs it
 * against one fixed race. An effect counts when its conditions all hold; what counts is combined
 * into one result, whose isEnabled tells whether the skill acts.
 */
#include "store/master/MasterRacerSkillEntity.h"

#include <gtest/gtest.h>

namespace {
using Situation = MasterRacerSkillEntity::Situation;

Row<MasterRacerSkillEntity> Skill(int id, const std::string& effects)
{
    auto skill = NewRow<MasterRacerSkillEntity>();
    skill->UpdateField({{"id", id}, {"additionalInfo", R"({"effects": [)" + effects + "]}"}});
    return skill;
}

// Leaves the object open, so that the caller can add a condition list before closing it:
// Word("speed", "5") gives {"key": "speed", "value": "5" without the last brace.
std::string Word(const std::string& key, const std::string& value)
{
    return R"({"key": ")" + key + R"(", "value": ")" + value + '"';
}

// A rainy summer race on firm ground, clockwise and with a slope; a slow pace, and the third favourite, who has rested.
constexpr Situation kSituation{
    .raceCourceCondition = RaceCourseConditionEnum::Firm,
    .raceCourceWeather = RacecourseWeatherEnum::Rainy,
    .season = SeasonEnum::Summber,
    .raceGrade = 1,
    .hasSlopedStraight = true,
    .isClockwise = true,
    .isSlowPace = true,
    .isResting = true,
    .isExplosiveRun = false,
    .isQuickRun = true,
    .isRocketStart = false,
    .popularity = 3,
    .roll = 30,
};
}

TEST(MasterRacerSkillEntity, AllConditionsMustHold)
{
    // A random condition holds when its value is at least the roll: with the roll of 30, 30 passes
    // and 29 fails. An unknown key such as "moon" makes its condition fail; it is not skipped.
    const struct { const char* key; int value; bool holds; } cases[] = {
        {"racecourse_condition", 1, true}, {"racecourse_condition", 2, false}, {"weather", 3, true},
        {"weather", 4, false}, {"season", 1, true}, {"season", 0, false}, {"is_slope", 1, true},
        {"is_slope", 0, false}, {"is_turn", 1, true}, {"is_turn", 0, false}, {"is_holiday_break", 1, true},
        {"is_slow_pace", 1, true}, {"random", 30, true}, {"random", 29, false}, {"random", 0, false},
        {"popularity", 3, true}, {"race_grade", 1, true}, {"race_grade", 0, false}, {"moon", 1, false},
    };
    for (const auto& [key, value, holds] : cases) {
        const auto condition = Word(key, std::to_string(value)) + "}";
        const auto alone = Skill(1, Word("speed", "5") + R"(, "condition": [)" + condition + "]}");
        EXPECT_EQ(alone->GetParameter(kSituation).speed, holds ? 5 : 0) << condition;

        // The roll of 30 fails a random value of 1, so the skill must stay off even where the
        // second condition holds.
        const auto unlucky = Word("random", "1") + "}, " + condition;
        const auto never = Skill(1, Word("speed", "5") + R"(, "condition": [)" + unlucky + "]}");
        EXPECT_FALSE(never->GetParameter(kSituation).isEnabled) << condition;
    }
}

TEST(MasterRacerSkillEntity, EffectsAddUpAndTheLastStrategyWins)
{
    // The speeds add up to 5 - 2 = 3, while strategy 4 replaces 1. The quick run is enabled
    // although its value is "0": the presence of the key decides.
    const auto skill = Skill(1, R"(
        {"key": "speed", "value": "5", "condition": []}, {"key": "speed", "value": "-2", "condition": []},
        {"key": "strategy", "value": "1", "condition": []}, {"key": "strategy", "value": "4", "condition": []},
        {"key": "enable_quick_run", "value": "0", "condition": []})");
    const auto result = skill->GetParameter(kSituation);
    EXPECT_EQ(result.speed, 3);
    EXPECT_EQ(result.strategy, 4);
    EXPECT_TRUE(result.isEnableQuickRun);
    EXPECT_FALSE(result.isEnableFastStart);
}

TEST(MasterRacerSkillEntity, TheServerDrawsTheGreatSkills)
{
    // A value of 100 would pass with the roll of 30, yet skills 9 and 23 stay off. The id alone
    // does not disable a skill: without the condition, skill 9 works.
    const auto conditional = Word("speed", "5") + R"(, "condition": [{"key": "random", "value": "100"}]})";
    const struct { int id; bool holds; } cases[] = {{8, true}, {9, false}, {20, true}, {23, false}};
    for (const auto& [id, holds] : cases)
        EXPECT_EQ(Skill(id, conditional)->GetParameter(kSituation).isEnabled, holds) << id;
    EXPECT_TRUE(Skill(9, R"({"key": "speed", "value": "5", "condition": []})")->GetParameter(kSituation).isEnabled);
}

TEST(MasterRacerSkillEntity, AnEffectNeedsItsValue)
{
    // The error comes while the row is filled, before any race asks for parameters.
    EXPECT_THROW(Skill(1, R"({"key": "speed", "condition": []})"), ValueError);
}
