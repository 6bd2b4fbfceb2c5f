/*
 * Tests which missions, achievements and titles a race result brings. `Run` lays out a career
 * whose last race has just been run, and `Cleared` then lets the missions be checked and returns
 * the ids of those cleared. The titles are asked for directly after `Run`. Since `Run` empties the
 * missions and the race records, it can be called repeatedly within one test.
 */
#include "raceflow/RaceMissions.h"

#include <gmock/gmock.h>

#include "data/GameUserAchievementModel.h"
#include "data/GameUserMissionModel.h"
#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserWeeklyMissionModel.h"
#include "raceflow/RaceResultUtils.h"
#include "support/GameTest.h"

using testing::ElementsAre;
using testing::IsEmpty;

struct RaceMissionsTest : GameTest {
    using Cards = std::vector<int>;

    // The player's slug has won all these races, the last one just now. Another slug of the farm has won `ofOthers`.
    void Run(const Cards& races, SexEnum sex = SexEnum::Male, int order = 1, const Cards& ofOthers = {})
    {
        // Wins and cleared missions of the case before would otherwise count again. The casts give
        // both tables one type, which the braced list needs.
        for (const auto& table : {std::static_pointer_cast<BaseTable>(GameUserMissionModel::Get()),
                                  std::static_pointer_cast<BaseTable>(UserRaceRecordModel::Get())})
            table->DeleteAll();
        GameUserMissionModel::Get()->Initalize();
        UserRacerModel::Get()->UpdateAndAdd(ValueMap{{"id", 17}, {"se", static_cast<int>(sex)}});
        // `realOrder` stays 1 whatever `order` is, so an `order` of 2 stands for a shared first
        // place.
        RaceResultModel::Get()->UpdateAndAdd(
            ValueMap{{"id", 7}, {"racerTypeId", 1}, {"racerId", 17}, {"order", order}, {"realOrder", 1}});
        // The race just run is known from the held race, so this has to be the last one of the
        // list.
        const std::string state = Json::Write(ValueMap{{"rc4", races.back()}});
        UserHoldRaceModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"tsi", state}});
        int record = 0;
        // The other slug's wins go in first, so that the newest record is the player's. The ids
        // run on over both lists, or the second would overwrite the first.
        for (const auto& [racerId, won] : {std::pair(18, ofOthers), std::pair(17, races)})
            for (const int race : won)
                UserRaceRecordModel::Get()->UpdateAndAdd(ValueMap{{"id", ++record}, {"uri", racerId}, {"rci", race}, {"ro", 1}});
    }

    // The ids come in the order of the mission table, and the expected lists rely on that order.
    std::vector<int> Cleared()
    {
        RaceMissions::CheckMission();
        std::vector<int> ids;
        for (const auto& mission : GameUserMissionModel::Get()->FindAll())
            if (mission->MissionStatusType() == MissionStatusEnum::Cleared) ids.push_back(mission->MissionId());
        return ids;
    }

    static constexpr int kUngraded = 101;
};

TEST_F(RaceMissionsTest, WhatARaceFulfils)
{
    const auto many = [](int count, int race) { return Cards(static_cast<std::size_t>(count), race); };
    // A count of wins clears one step only: 7 from the tenth win and still at 99, but 9 alone at
    // 1000. In the crown cases the first id follows the last race, 35 after 1025 and 34 after
    // 1024. The crown itself depends on the sex: the same three races give 43 to a male, 44 to a
    // female and nothing when the sex is unknown.
    const struct { const char* what; Cards races; SexEnum sex; std::vector<int> cleared; } cases[] = {
        {"the tenth win", many(10, kUngraded), SexEnum::Male, {7}},
        {"the 99th", many(99, kUngraded), SexEnum::Male, {7}},
        {"the 1000th", many(1000, kUngraded), SexEnum::Male, {9}},
        {"a G3", {121}, SexEnum::Male, {20}},
        {"a G2", {123}, SexEnum::Male, {21}},
        {"a first G1", {352}, SexEnum::Male, {22}},
        {"the tenth G1", many(10, 352), SexEnum::Male, {7, 10, 22}},
        {"a triple crown", {420, 518, 1025}, SexEnum::Male, {35, 43}},
        {"of a female", {420, 518, 1025}, SexEnum::Female, {35, 44}},
        {"that of the females", {419, 519, 1024}, SexEnum::Female, {34, 44}},
        {"which is not open to males", {419, 519, 1024}, SexEnum::Male, {34}},
        {"of neither sex known", {420, 518, 1025}, SexEnum::None, {35}},
        {"spring and autumn", {445, 1051}, SexEnum::Male, {36, 46}},
        {"summer and winter", {1248, 639}, SexEnum::Male, {32, 47}},
        {"all six crowns", {419, 420, 518, 519, 1024, 1025}, SexEnum::Female, {35, 44, 45}},
    };
    for (const auto& [what, races, sex, cleared] : cases) {
        Run(races, sex);
        EXPECT_EQ(Cleared(), cleared) << what;
    }
}

TEST_F(RaceMissionsTest, TitlesOfOneSlugAreNotGatheredByTheFarm)
{
    // Together the two slugs hold 420, 518 and 1025, but no crown mission is cleared, only number
    // 30 for the race just won.
    Run({518}, SexEnum::Male, 1, {420, 1025});
    EXPECT_THAT(Cleared(), ElementsAre(30));
}

TEST_F(RaceMissionsTest, WhoSharesTheFirstPlaceHasNotWon)
{
    // The record says first place and `realOrder` is 1, yet the finishing `order` of 2 keeps every
    // mission open.
    Run({352}, SexEnum::Male, 2);
    EXPECT_THAT(Cleared(), IsEmpty());
}

TEST_F(RaceMissionsTest, TheRaceOfTheWeek)
{
    Have<UserWeeklyMissionModel>(R"([{"id": 1, "mi": 67, "rci": 101}])");
    Run({kUngraded});
    EXPECT_THAT(Cleared(), ElementsAre(67));
    // The second run starts with fresh missions, so 67 could only appear if race 102 counted as
    // the race of the week.
    Run({102});
    EXPECT_THAT(Cleared(), IsEmpty());
}

TEST_F(RaceMissionsTest, ATrillionGold)
{
    // One below the mark, which is reached at exactly 100000000.
    Have<UserModel>(R"([{"id": 1, "te": 99999999}])");
    RaceMissions::CheckAchievement();
    EXPECT_EQ(GameUserAchievementModel::Count(), 0);
    Have<UserModel>(R"([{"id": 1, "te": 100000000}])");
    RaceMissions::CheckAchievement();
    EXPECT_EQ(GameUserAchievementModel::Count(), 1);
}

TEST_F(RaceMissionsTest, GreatTitles)
{
    // A triple crown needs the race just won to be one of its three, so 352 as a fourth win gives
    // none, while 518 again does. `IsDendo` is true at the third win and no longer at the fourth;
    // three wins of the same race are enough, and the sex does not matter.
    const struct { const char* what; Cards races; SexEnum sex; bool isTripleCrown, isDendo; } cases[] = {
        {"two of three", {420, 518}, SexEnum::Male, false, false},
        {"the third", {420, 518, 1025}, SexEnum::Male, true, true},
        {"one more, of another kind", {420, 518, 1025, 352}, SexEnum::Male, false, false},
        {"one of them again", {420, 518, 1025, 518}, SexEnum::Male, true, false},
        {"the same three times", {352, 352, 352}, SexEnum::Male, false, true},
        {"that of the females", {419, 519, 1024}, SexEnum::Female, true, true},
        {"by a male", {419, 519, 1024}, SexEnum::Male, false, true},
    };
    for (const auto& [what, races, sex, isTripleCrown, isDendo] : cases) {
        Run(races, sex);
        EXPECT_EQ(RaceResultUtils::IsTripleCrown(), isTripleCrown) << what;
        EXPECT_EQ(RaceResultUtils::IsDendo(), isDendo) << what;
    }
}
