/*
 * Checks the values a single slug derives from its own fields and from other tables: age, form
 * texts, career and selling price. Racer builds a row that is not in the racer table, so anything
 * beyond its fields must come from rows that the test stores itself. Age is measured against the
 * owner's elapsed months, so tests of age or of prices that depend on it need a UserModel row.
 */
#include "data/UserRacerEntity.h"

#include "data/UserModel.h"
#include "data/UserRaceRecordModel.h"
#include "data/UserRacerModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterGameConstantModel.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterSireSellPriceModel.h"

struct UserRacerEntityTest : StoreTest {
    static Row<UserRacerEntity> Racer(const ValueMap& values)
    {
        const auto racer = NewRow<UserRacerEntity>();
        racer->UpdateField(values);
        return racer;
    }
};

TEST_F(UserRacerEntityTest, AgesWithTheOwnersCalendar)
{
    // Without an owner there is no calendar, and the age falls back to 0.
    EXPECT_EQ(Racer({{"bgt", 30}})->AgeToString(), "0歳");

    Have<UserModel>(R"({"id": 1, "egt": 40})");
    // The age in months is 40 - birth, so a birth at -92 gives 132 months, or 11 years. A birth in
    // the future divides towards zero: -13 gives year -1 and month -1.
    const struct { int birth, ageMonth, age, month; } cases[] = {
        {40, 0, 0, 0}, {16, 24, 2, 0}, {5, 35, 2, 11}, {-92, 132, 11, 0}, {53, -13, -1, -1},
    };
    for (const auto& [birth, ageMonth, age, month] : cases) {
        const auto racer = Racer({{"bgt", birth}});
        EXPECT_EQ(racer->AgeMonth(), ageMonth);
        EXPECT_EQ(racer->Age(), age);
        EXPECT_EQ(racer->Month(), month);
    }
}

TEST_F(UserRacerEntityTest, TellsItsForm)
{
    const auto racer = Racer({{"w", 390}, {"iw", 400}, {"ex", 10}, {"cni", 12}, {"sirn", ""}, {"brmn", "ナメ"}});
    EXPECT_EQ(racer->WeightString(false, 0), "390kg(-10)");
    EXPECT_EQ(racer->DiffWithBestWeight(), 10);
    // The second argument is added to the exhaustion of 10 before printing: 10 - 20 is held at 0,
    // and 10 + 30 makes 40. The first one switches on the colour.
    EXPECT_EQ(racer->GetExhaustionString(false, -20), "0%");
    EXPECT_EQ(racer->GetExhaustionString(true, 30), "<color=#d03f3d>40%</color>");
    // Decline begins at a cni of 12.
    EXPECT_TRUE(racer->IsInDecline());
    EXPECT_FALSE(Racer({{"cni", 11}})->IsInDecline());
    EXPECT_EQ(racer->SireNameText(), "父：不明");
    EXPECT_EQ(racer->BroodmareNameText(), "母：ナメ");
}

TEST_F(UserRacerEntityTest, ReadsWithoutMasterData)
{
    // None of the tables has rows, so each lookup must fall back to a plain value instead of
    // reading a missing row.
    const auto racer = Racer({{"cli", 13}, {"en", 300}});
    EXPECT_EQ(racer->HomeTownToString(), "");
    EXPECT_EQ(racer->DistanceMin(), 0);
    EXPECT_EQ(racer->DistanceMax(), 400);
    EXPECT_FALSE(racer->IsBeforePeakGrowthSpeed());
    EXPECT_EQ(racer->SellPrice(), 0);
}

TEST_F(UserRacerEntityTest, HasACareer)
{
    Have<MasterRaceCardModel>(R"([{"id": 4, "firstPrizeMoney": 500, "secondPrizeMoney": 200, "fifthPrizeMoney": 10}])");
    Have<UserRaceRecordModel>(R"([
        {"id": 1, "uri": 3, "rci": 4, "ro": 1}, {"id": 2, "uri": 3, "rci": 4, "ro": 2},
        {"id": 3, "uri": 3, "rci": 9, "ro": 1}, {"id": 4, "uri": 3, "rci": 4, "ro": 5},
        {"id": 5, "uri": 3, "rci": 4, "ro": 6}, {"id": 6, "uri": 8, "rci": 4, "ro": 1}])");
    // The count comes from the five records with uri 3, not from the 7 in the slug's own field.
    const auto racer = Racer({{"id", 3}, {"bc", 7}});
    EXPECT_EQ(racer->BattleCountToString(), "5戦");
    EXPECT_EQ(racer->CountWinToString(), "2勝");
    EXPECT_EQ(racer->CountLoseToString(), "3負");
    // 500 for first, 200 for second and 10 for fifth place make 710. Record 3 is a win on an
    // unknown card, and sixth place has no prize, so both add 0.
    EXPECT_EQ(racer->Sum_Money(), 710);
}

TEST_F(UserRacerEntityTest, IsSoldByItsClassAgeAndEnergy)
{
    Have<MasterGameConstantModel>(R"([
        {"id": 1, "key": "CHILD_SELL_M", "value": "1000"},
        {"id": 2, "key": "CHILD_SELL_N", "value": "2"},
        {"id": 3, "key": "BROODMARE_SELL_M", "value": "5000"},
        {"id": 4, "key": "BROODMARE_SELL_N_2_YEAR", "value": "9"},
        {"id": 5, "key": "BROODMARE_SELL_N_9_YEAR", "value": "3"},
        {"id": 6, "key": "BROODMARE_SELL_N_OTHER_YEAR", "value": "1"}])");
    Have<MasterSireSellPriceModel>(R"([{"id": 1, "rarityId": 5, "sellPrice": 701}])");
    Have<UserModel>(R"({"id": 1, "egt": 200})");

    // The four abilities below add up to 800, which is multiplied by a factor for the class or
    // age. Broodmares get only the base before 24 months and from 132 on. Class 13 multiplies its
    // price by whole hundreds of energy, so 399 gives 3 times 701, while 99 gives half, 701 / 2 =
    // 350. A racing female of class 3 is priced like a broodmare, a male at 0.
    const struct { int racerClass, sex, ageMonth, energy, price; } cases[] = {
        {10, 1, 5, 0, 1000 + 2 * 800},
        {11, 2, 23, 0, 5000},
        {12, 2, 24, 0, 5000 + 9 * 800},
        {12, 2, 119, 0, 5000 + 3 * 800},
        {12, 2, 120, 0, 5000 + 800},
        {12, 2, 132, 0, 5000},
        {13, 1, 60, 99, 350},
        {13, 1, 60, 399, 3 * 701},
        {14, 1, 60, 300, 701},
        {15, 1, 60, 300, 350},
        {16, 2, -5, 0, 0},
        {3, 2, 35, 0, 5000 + 9 * 800},
        {3, 1, 35, 0, 0},
    };
    for (const auto& [racerClass, sex, ageMonth, energy, price] : cases) {
        // Birth is set back from the owner's month 200, so the slug has exactly the age of the
        // case.
        const auto racer = Racer({{"cli", racerClass}, {"se", sex}, {"bgt", 200 - ageMonth}, {"en", energy}, {"ri", 5},
                                  {"spl", 200}, {"stl", 300}, {"acl", 100}, {"sprl", 200}});
        EXPECT_EQ(racer->SellPrice(), price) << "class " << racerClass << ", " << ageMonth << " months, " << energy;
    }
}

TEST_F(UserRacerEntityTest, ACopyKeepsWhatWasBefore)
{
    Have<UserRacerModel>(R"({"id": 3, "sp": 50})");
    // The first pointer is the table's own row, which the next update changes in place. The clone
    // must not follow it, or the difference would be 0.
    const auto racer = UserRacerModel::Get()->First(), before = racer->Clone();
    Have<UserRacerModel>(R"({"id": 3, "sp": 53})");
    EXPECT_EQ(racer->Speed() - before->Speed(), 3);
}
