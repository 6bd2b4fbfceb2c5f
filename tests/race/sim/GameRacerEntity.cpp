/*
 * Checks what a single racer makes of its raw values: the texts on the race card, the suggested
 * strategy, its traits, and its form and abilities on the day. Each test builds a racer from a few
 * short keys and walks through a table of cases. Skills are applied directly as parameters,
 * without the tables they usually come from.
 */
#include "race/sim/GameRacerEntity.h"

#include <gtest/gtest.h>

#include "data/UserRacerModel.h"
#include "store/master/MasterBaseRacerModel.h"

namespace {
// Fields that are not named keep their defaults, so a case lists only what it depends on.
Row<GameRacerEntity> Racer(const ValueMap& values)
{
    auto racer = NewRow<GameRacerEntity>();
    racer->UpdateField(values);
    return racer;
}
}

TEST(GameRacerEntity, WhatTheRaceCardSays)
{
    // The odds are kept in tenths: 35 is shown as 3.5 and 120 as 12.0. Below 10 there is no
    // leading zero, so 5 becomes ".5倍".
    const struct { int weight, ideal, odds; std::string difference, text; } cases[] = {
        {480, 486, 35, "-6", "3.5倍"}, {490, 486, 120, "+4", "12.0倍"}, {486, 486, 5, "±0", ".5倍"},
    };
    for (const auto& [weight, ideal, odds, difference, text] : cases) {
        const auto racer = Racer({{"w", weight}, {"iw", ideal}, {"os", odds}});
        EXPECT_EQ(racer->DiffWithBestWeightText(), difference);
        EXPECT_EQ(racer->OddsToString(), text);
    }
}

TEST(GameRacerEntity, ItsAbilitiesSuggestAStrategy)
{
    using enum StrategyEnum;
    // Even abilities and extra stamina both lead to Sashi. The suggestion is not stored, which is
    // why Strategy() keeps its default below.
    const struct { int speed, stamina, accleration, spirit; StrategyEnum best; } cases[] = {
        {5, 4, 4, 4, Nige}, {3, 4, 4, 4, Oikomi}, {4, 4, 4, 4, Sashi}, {4, 4, 5, 4, Senkou}, {4, 5, 4, 4, Sashi},
    };
    for (const auto& [speed, stamina, accleration, spirit, best] : cases) {
        const auto racer = Racer({{"sp", speed}, {"st", stamina}, {"ac", accleration}, {"spr", spirit}});
        EXPECT_EQ(racer->GetBestStrategy(), best);
        EXPECT_EQ(racer->Strategy(), Nige);  // the default until one is chosen
    }
}

TEST(GameRacerEntity, HasTheTraitsOfTheSlugBehindIt)
{
    UserRacerModel::Get()->UpdateAndAdd(ValueMap{{"id", 7}, {"p", 3}, {"t", 4}});
    MasterBaseRacerModel::Get()->UpdateAndAdd(ValueMap{{"id", 7}, {"power", 5}, {"temper", 6}});
    // Both tables have a row 7, so only the type decides which is read: "h" takes the user's slug,
    // "pc" the base racer. Without a row, as for 8, the traits are 0.
    const struct { const char* type; int id, power, temper; } cases[] = {{"h", 7, 3, 4}, {"pc", 7, 5, 6}, {"pc", 8, 0, 0}};
    for (const auto& [type, id, power, temper] : cases) {
        const auto racer = Racer({{"rt", type}, {"ri", id}});
        EXPECT_EQ(racer->Power(), power);
        EXPECT_EQ(racer->Temper(), temper);
    }
    // The models are shared between tests, so the two rows must not stay behind.
    CacheManager::ClearAllCacheClass();
}

TEST(GameRacerEntity, TheJockeyMovesItsForm)
{
    // Form moves towards 11 from either side and stops there: 9 + 3 gives 11 and 12 - 2 gives 11.
    // A step away from it, as 14 + 1 or 5 - 1, also ends at 11. A set form other than 0 wins over
    // all this and may lie beyond 11.
    const struct { int form, formAdd, formSet, after; } cases[] = {
        {9, 3, 0, 11}, {5, 3, 0, 8},  {14, -2, 0, 12}, {12, -2, 0, 11},
        {14, 1, 0, 11}, {5, -1, 0, 11}, {7, 0, 0, 7},  {9, 3, 20, 20},
    };
    for (const auto& [form, formAdd, formSet, after] : cases) {
        const auto racer = Racer({{"ci", form}});
        racer->UpdatePropertyBySkills(MasterJockeySkillEntity::Parameter{.formAdd = formAdd, .form = formSet});
        EXPECT_EQ(racer->ConditionId(), after) << form << " and " << formAdd;
    }
}

TEST(GameRacerEntity, FormAndWeightDecideTheDay)
{
    // In these rows each step of form below 11 costs 2 percent: 7 leaves 0.92, so 600 becomes 552.
    // Form 0 loses 20 percent, not 22. Ten units above the ideal weight take 10 from the speed,
    // ten below it take 10 from the stamina.
    const struct { int form, weight, speed, stamina, speedNow, staminaNow; } cases[] = {
        {7, 490, 600, 25, 552, 23},
        {5, 490, 600, 25, 528, 22},  // rounded to 22 before it is cut off
        {0, 490, 600, 600, 480, 480},
        {11, 500, 600, 600, 590, 600},
        {11, 480, 600, 600, 600, 590},
    };
    for (const auto& [form, weight, speed, stamina, speedNow, staminaNow] : cases) {
        const auto racer = Racer({{"ci", form}, {"w", weight}, {"iw", 490}, {"sp", speed}, {"st", stamina}});
        racer->UpdatePropertyInStart();
        racer->CalcRealParameterValues();
        EXPECT_EQ(racer->Speed(), speedNow) << form << ", " << weight;
        EXPECT_EQ(racer->nextRunningParameter.stamina, staminaNow) << form << ", " << weight;
    }
}

TEST(GameRacerEntity, SkillsDecideHowItStarts)
{
    const auto racer = Racer({{"str", 2}, {"ils", true}, {"irs", true}, {"iqr", true}});
    // Enabling the quick run clears the rocket start, though the racer had both. The late start is
    // untouched until the jockey's skill disables it.
    racer->UpdatePropertyBySkills(MasterRacerSkillEntity::Parameter{.isEnableQuickRun = true, .strategy = 4});
    EXPECT_EQ(racer->Strategy(), StrategyEnum::Oikomi);
    EXPECT_FALSE(racer->isRocketStart());
    EXPECT_TRUE(racer->isQuickRun());
    EXPECT_TRUE(racer->isLateStart());
    racer->UpdatePropertyBySkills(MasterJockeySkillEntity::Parameter{.isDisableLateStart = true});
    EXPECT_FALSE(racer->isLateStart());
}

TEST(GameRacerEntity, ASkillForbidsALateStart)
{
    const auto racer = Racer({{"ils", true}});
    racer->UpdatePropertyBySkills(MasterRacerSkillEntity::Parameter{.isDisableLateStart = true});
    EXPECT_FALSE(racer->isLateStart());
}
