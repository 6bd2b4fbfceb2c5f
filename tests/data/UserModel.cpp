/*
 * Checks the player groups named after game time and facilities, and the update of action points.
 * Both work on the one owner row behind UserModel, which HaveOwner replaces before each case. The
 * action point test also needs the server clock set first, as the time of the update comes from
 * it.
 */
#include "data/UserModel.h"

#include "data/ServerTime.h"
#include "store/StoreTest.h"

struct UserModelTest : StoreTest {
    App app;

    static void HaveOwner(const ValueMap& values)
    {
        UserModel::Get()->DeleteAll();
        UserModel::Get()->InitializeField(values);
    }
};

TEST_F(UserModelTest, GroupsPlayersByYearAndFacilities)
{
    // The year is months / 12 + 1: 35 is still year 3, 36 begins year 4, and 2400 is year 201.
    const struct { int months; std::string years; } cases[] = {
        {0, "1 年"},          {11, "1 年"},          {12, "2-3 年"},     {35, "2-3 年"},     {36, "4-10 年"},
        {2399, "101-200 年"}, {2400, "200- 年"},
    };
    for (const auto& [months, years] : cases) {
        HaveOwner({{"egt", months}});
        EXPECT_EQ(UserModel::GetCohortValueYear(), years) << months;
    }

    // Unknown levels show a number that fits (grassland - 1) * 4 + (stable - 1): -4 - 1 = -5 and
    // 16 + 0 = 16.
    const struct { int grassland, stable; std::string sizes; } facilities[] = {
        {1, 1, "牧場(小)-合宿所(小)"}, {2, 3, "牧場(中)-合宿所(大)"}, {4, 4, "牧場(巨大)-合宿所(巨大)"},
        {0, 0, "不明 -5"},             {5, 1, "不明 16"},
    };
    for (const auto& [grassland, stable, sizes] : facilities) {
        HaveOwner({{"gi", grassland}, {"si", stable}});
        EXPECT_EQ(UserModel::GetCohortValueFacility(), sizes);
    }
}

TEST_F(UserModelTest, APointGrowsBackByTheServersClock)
{
    UserModel::UpdateActionPoint(4);  // does nothing without an owner

    HaveOwner({{"id", 8}, {"ap", 3}});
    ServerTime::Initialize("Fri, 02 Mar 2018 05:07:09 GMT");
    // One second passes after the clock is set, so the stored time must be 05:07:10 and not the
    // 05:07:09 first given.
    app.Tick(1);
    UserModel::UpdateActionPoint(4);
    EXPECT_EQ(UserModel::Player()->ActivePoints(), 4);
    EXPECT_EQ(UserModel::Player()->ApUpdateTime(), DateTime({2018, 3, 2, 5, 7, 10}));
}
