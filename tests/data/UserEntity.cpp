/*
 * Checks what an owner's row derives from its short raw fields: the calendar and scene names,
 * contract time, profile texts, the tutorial range and the action point timer. Owner builds a
 * fresh row from just the fields a case needs, and the test then reads the derived values back.
 * The timer test also needs game constants in the store and a callback that UserEntity holds as a
 * static, so that callback has to be cleared again.
 */
#include "data/UserEntity.h"

#include "data/UserModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterGameConstantModel.h"

struct UserEntityTest : StoreTest {
    static Row<UserEntity> Owner(const ValueMap& values)
    {
        const auto owner = NewRow<UserEntity>();
        owner->UpdateField(values);
        return owner;
    }
};

TEST_F(UserEntityTest, TheYearTurnsWithTheMonths)
{
    using enum SeasonEnum;
    // Months count from zero, so 29 gives month 29 % 12 = 5 and year 29 / 12 = 2. Winter wraps
    // round the year's end: months 11, 0 and 1 share it.
    const struct { int months, month, year; SeasonEnum season; std::string farm; } cases[] = {
        {0, 0, 0, Winter, "World_Garden_Winter_Large_Scene"},   {13, 1, 1, Winter, "World_Garden_Winter_Large_Scene"},
        {2, 2, 0, Spring, "World_Garden_Spring_Large_Scene"},   {4, 4, 0, Spring, "World_Garden_Spring_Large_Scene"},
        {29, 5, 2, Summber, "World_Garden_Summer_Large_Scene"}, {7, 7, 0, Summber, "World_Garden_Summer_Large_Scene"},
        {8, 8, 0, Autumn, "World_Garden_Autumn_Large_Scene"},   {10, 10, 0, Autumn, "World_Garden_Autumn_Large_Scene"},
        {35, 11, 2, Winter, "World_Garden_Winter_Large_Scene"},
    };
    for (const auto& [months, month, year, season, farm] : cases) {
        const auto owner = Owner({{"egt", months}, {"gi", 3}});
        EXPECT_EQ(owner->InGameMonth(), month);
        EXPECT_EQ(owner->InGameYear(), year);
        EXPECT_EQ(owner->CurrentSeason(), season) << months;
        EXPECT_EQ(owner->WorldSeasonName(), farm);
    }
    EXPECT_EQ(Owner({{"si", 4}})->WorldStableModelName(), "World_Training_Room_Colossal");
    // A level outside the named ones gives an empty name, not the nearest scene.
    EXPECT_EQ(Owner({{"gi", 5}})->WorldSeasonName(), "");
    EXPECT_EQ(Owner({{"si", 0}})->WorldStableModelName(), "");
}

TEST_F(UserEntityTest, ContractsLastFiveYears)
{
    // A contract ends 60 months after its start: 10 + 60 - 69 leaves 1 month, 11 + 60 - 69 leaves
    // 2.
    const auto owner = Owner({{"gct", 10}, {"sct", 11}, {"egt", 69}});
    EXPECT_EQ(owner->GrasslandMonthsLeft(), 1);
    EXPECT_EQ(owner->StableMonthsLeft(), 2);
}

TEST_F(UserEntityTest, TellsWhatTheProfileShows)
{
    // Earnings are counted in units of 万, and 10,000 of them make one 億, so 10,005 reads as 1億5万.
    // Nine digits of an invitation id are split in threes, while a four-digit one stays whole.
    const auto owner = Owner({{"ivi", "123456789"}, {"tw", 12}, {"ttgw", 3}, {"te", 10'005}, {"tbo", 40}});
    EXPECT_EQ(owner->InvitationIdText(), "123 - 456 - 789");
    EXPECT_EQ(owner->TotalWinCountText(), "12勝");
    EXPECT_EQ(owner->TotalTopGradeWinsText(), "3勝");
    EXPECT_EQ(owner->TotalEarningsText(), "1億5万");
    EXPECT_EQ(owner->TotalBornRacersText(), "40匹");
    EXPECT_EQ(Owner({{"ivi", "1234"}})->InvitationIdText(), "1234");
}

TEST_F(UserEntityTest, TheTutorialIsARangeOfStates)
{
    const struct { int state; bool isTutorial; } cases[] = {
        {1, false}, {9, true}, {19, true}, {20, false}, {101, false}};
    for (const auto& [state, isTutorial] : cases)
        EXPECT_EQ(Owner({{"gs", state}})->IsGameStateTutorial(), isTutorial) << state;
}

TEST_F(UserEntityTest, StartsTheTimerOfTheActionPoints)
{
    Have<MasterGameConstantModel>(R"([{"id": 1, "key": "MAX_ACTIVE_POINT", "value": "10"},
                                      {"id": 2, "key": "SECONDS_TO_RECOVER_AP", "value": "300"}])");
    const auto owner = Owner({{"ap", 7}, {"apt", "2026-01-02 03:04:05"}});
    owner->InitializeActionPoint();  // does nothing before StartActionPoints is set

    std::string started;
    // The callback captures a local by reference and is static, so it must be reset before this
    // test returns, or a later call would write to a dead string.
    UserEntity::StartActionPoints = [&](int points, int maximum, int secondsPerPoint, DateTime since) {
        started = std::to_string(points) + "/" + std::to_string(maximum) + " " + std::to_string(secondsPerPoint) +
                  since.Text(" dd HH:mm:ss");
    };
    owner->InitializeActionPoint();
    UserEntity::StartActionPoints = nullptr;
    EXPECT_EQ(started, "7/10 300 02 03:04:05");
    EXPECT_FALSE(owner->IsMaxAp());
}
