/*
 * Checks the lists a player's slugs are sorted into by class, age and sex, and what happens when
 * they retire or leave. Age is counted from the owner's elapsed months, so a test that asks for
 * ages stores the owner before the slugs. Retirement messages read the selected slug from a
 * global, and deleting a slug also removes its skills and inbred factors from their tables.
 */
#include "data/UserRacerModel.h"

#include "data/SortUserRacer.h"
#include "data/UserModel.h"
#include "data/UserRacerInbredFactorModel.h"
#include "data/UserRacerSkillModel.h"
#include "framework/state/GlobalValue.h"
#include "store/StoreTest.h"

struct UserRacerModelTest : StoreTest {
    using Racers = UserRacerModel::Racers;
    const std::shared_ptr<UserRacerModel> table = UserRacerModel::Get();

    ~UserRacerModelTest() override { GlobalValue::selectedRacerId = 0; }

    // Slugs of these ages in months, with the ids 1, 2, …
    void HaveAged(RacerClassEnum racerClass, SexEnum sex, const std::vector<int>& ages)
    {
        table->DeleteAll();
        for (const int age : ages)
            table->UpdateAndAdd(ValueMap{{"id", static_cast<int>(table->FindAll().size()) + 1},
                                         {"bgt", UserModel::ElapsedGameTime() - age},
                                         {"cli", static_cast<int>(racerClass)},
                                         {"se", static_cast<int>(sex)}});
    }
};

TEST_F(UserRacerModelTest, FindsEachStageOfLife)
{
    // Each id equals its class, so the lists below read as lists of classes. Classes 0 and 17 lie
    // just outside and must show up in none of them.
    for (int racerClass = 0; racerClass <= 17; ++racerClass)
        table->UpdateAndAdd(ValueMap{{"id", racerClass}, {"cli", racerClass}});
    EXPECT_EQ(Ids(table->FindAllRacer()), "1 2 3 4 5 6 7 8 9");
    EXPECT_EQ(Ids(table->FindAllFoal()), "10");
    EXPECT_EQ(Ids(table->FindAllBroodMare()), "11 12");
    EXPECT_EQ(Ids(table->FindAllSire()), "13 14 15");
    EXPECT_EQ(Ids(table->FindAllSaleOrRentalSire()), "13 15");
    EXPECT_EQ(Ids(table->FindAllSaleSire()), "13");
    EXPECT_EQ(Ids(table->FindAllProductSire()), "14");
    EXPECT_EQ(Ids(table->FindAllFetus()), "16");
}

TEST_F(UserRacerModelTest, FindsTheYoungestOfTwoParents)
{
    Have<UserRacerModel>(R"([{"id": 1, "sii": 7, "bi": 8}, {"id": 2, "sii": 7, "bi": 8}, {"id": 3, "sii": 7, "bi": 9}])");
    // Slugs 1 and 2 share both parents, and the later row wins. Sire and broodmare are not
    // interchangeable, so the swapped call finds nothing.
    EXPECT_EQ(table->FindLastBySireAndBroodmare(7, 8)->Id(), 2);
    EXPECT_FALSE(table->FindLastBySireAndBroodmare(8, 7));
}

TEST_F(UserRacerModelTest, BroodmaresBearFromThreeToTen)
{
    Have<UserModel>(R"({"id": 1, "egt": 200})");
    // The range is 36 to 131 months, that is three full years up to the last month of age ten.
    HaveAged(RacerClassEnum::BROODMARE, SexEnum::Female, {35, 36, 131, 132});
    EXPECT_EQ(Ids(table->FildAllPregnancyAvailableBroodmare()), "2 3");
}

TEST_F(UserRacerModelTest, BattleSlotsAskForAgeAndSex)
{
    using enum BattleRegisterTypeEnum;
    using enum SexEnum;
    Have<UserModel>(R"({"id": 1, "egt": 200})");
    const struct { SexEnum sex; BattleRegisterTypeEnum slot; std::string fitting; } cases[] = {
        {Male, TWO_YEARS_OLD_MALE, "2 3"},     {Male, THREE_YEARS_OLD_MALE, "4 5"},
        {Male, FOUR_YEARS_OLD_MALE, "6 7"},    {Female, TWO_YEARS_OLD_MALE, ""},
        {Female, TWO_YEARS_OLD_FEMALE, "2 3"}, {Female, FOUR_YEARS_OLD_FEMALE, "6 7"},
        {Neither, TWO_YEARS_OLD_MALE, ""},     {Neither, FAVORITE, "1 2 3 4 5 6 7"},
    };
    for (const auto& [sex, slot, fitting] : cases) {
        // The ages stand on both sides of each birthday: 23 is too young for a slot by age, 24 and
        // 35 are two, 36 and 47 three, and 48 and 90 both go to the four-year slot, which has no
        // upper end here. The favourite slot ignores age and sex.
        HaveAged(RacerClassEnum::MIDDLE_CLASS, sex, {23, 24, 35, 36, 47, 48, 90});
        EXPECT_EQ(Ids(table->FindAllByBattleRegisterType(slot)), fitting) << NameOf(sex) << NameOf(slot);
    }
}

TEST_F(UserRacerModelTest, WhoIsTooOldAtTheEndOfTheYear)
{
    using enum RacerClassEnum;
    // What counts is the age in month 11 of the current year. In month 0 a broodmare of 122 months
    // will reach 133 and must go, while 121 reaches 132 and may stay. The other retiring classes
    // have their limit at 120: 110 + 11 = 121 is too old, 109 + 11 = 120 is not. Sires for sale or
    // rent and fetuses stay at any age tried.
    const struct { int month; RacerClassEnum racerClass; std::vector<int> ages; std::string retiring; } cases[] = {
        {0, BROODMARE, {121, 122}, "2"},  {11, SALE_BROODMARE, {132, 133}, "2"},
        {0, HIGH_CLASS, {109, 110}, "2"}, {11, CHILD, {120, 121}, "2"},
        {11, SIRE, {120, 121}, "2"},      {11, SALE_SIRE, {500}, ""},
        {11, RENTAL_SIRE, {500}, ""},     {11, FETUS, {500}, ""},
    };
    for (const auto& [month, racerClass, ages, retiring] : cases) {
        // 240 months are twenty full years, so adding the month sets the time of year directly.
        UserModel::Get()->UpdateAndAdd(ValueMap{{"id", 1}, {"egt", 240 + month}});
        HaveAged(racerClass, SexEnum::Female, ages);
        EXPECT_EQ(Ids(table->FindThisYearForceRetireRacerList()), retiring) << NameOf(racerClass) << " in " << month;
    }

    Have<UserRacerModel>(R"([{"id": 1, "cli": 3, "bgt": 0}, {"id": 2, "cli": 12, "bgt": 0}])");
    // Both are far too old; the broodmare is listed before the racing slug.
    EXPECT_EQ(Ids(table->FindThisYearForceRetireRacerList()), "2 1");
}

TEST_F(UserRacerModelTest, SortsSires)
{
    Have<UserRacerModel>(R"([
        {"id": 5, "cli": 14, "ri": 3, "en": 250, "n": "ナメ",   "hi": 2},
        {"id": 9, "cli": 14, "ri": 7, "en": 210, "n": "アメ",   "hi": 1},
        {"id": 7, "cli": 14, "ri": 3, "en": 900, "n": "なめお", "hi": 2},
        {"id": 8, "cli": 13}])");
    // Types 0 and 1 sort by ri down and up, and slugs 5 and 7, which tie, keep their order both
    // ways. Types 4 and 5 sort by name with both kana alike; by character code なめお would come
    // before アメ. The two sorters part at type 3: one compares energy exactly, 210 before 250,
    // while the other's 5 9 7 is what whole hundreds give, where 5 and 9 tie.
    const struct { int sortType; std::string order, bySortId; } cases[] = {
        {0, "9 5 7", "9 5 7"}, {1, "5 7 9", "5 7 9"}, {2, "7 5 9", "7 5 9"}, {3, "9 5 7", "5 9 7"},
        {4, "9 5 7", "9 5 7"}, {5, "7 5 9", "7 5 9"}, {6, "9 7 5", "9 7 5"}, {7, "5 7 9", "5 7 9"},
        {8, "9 5 7", "9 5 7"},
    };
    for (const auto& [sortType, order, bySortId] : cases) {
        EXPECT_EQ(Ids(table->FindAllProductSireSortBy(static_cast<SireSlugSortEnum>(sortType))), order) << sortType;
        // SortUserRacer counts its types from 1, so 0 and 10 are out of range and give no list.
        // The table's own sort still returns an order for an unknown type.
        EXPECT_EQ(Ids(*SortUserRacer::Sort(table->FindAllProductSire(), sortType + 1)), bySortId) << sortType;
    }
    EXPECT_EQ(Ids(table->FindAllProductSireSortBy(static_cast<SireSlugSortEnum>(42))), "9 5 7");
    EXPECT_FALSE(SortUserRacer::Sort(table->FindAll(), 0));
    EXPECT_FALSE(SortUserRacer::Sort(table->FindAll(), 10));
}

TEST_F(UserRacerModelTest, RetiringAMaleCostsGoldUnlessHeHasWonAG1)
{
    Have<UserRacerModel>(R"([{"id": 1, "se": 1, "n": "ナメ"}, {"id": 2, "se": 2}])");
    // Gold is asked for only in the first case, a male without a G1 win. The two female cases
    // differ in both the win and the month, so they don't tell which of them changes the second
    // message.
    const struct { int racerId; bool isWinG1; MonthEnum month; std::string confirm, yes; bool isNeedGold; } cases[] = {
        {1, false, MonthEnum::April, "01110105", "01110106", true},
        {1, true, MonthEnum::April, "01110103", "01110104", false},
        {2, true, MonthEnum::April, "01110108", "01110113", false},
        {2, false, MonthEnum::May, "01110108", "01110109", false},
    };
    for (const auto& [racerId, isWinG1, month, confirm, yes, isNeedGold] : cases) {
        // The method takes no racer id; it looks up the slug selected here.
        GlobalValue::selectedRacerId = racerId;
        const RetireMessageId message = table->FindRetireMessageByUserRacer(isWinG1, month);
        EXPECT_EQ(message.confirm, confirm);
        EXPECT_EQ(message.yes, yes);
        EXPECT_EQ(message.isNeedGold, isNeedGold);
    }
}

TEST_F(UserRacerModelTest, WhoLeavesTakesSkillsAndFactorsAlong)
{
    Have<UserRacerModel>(R"([{"id": 3}, {"id": 4}, {"id": 5}])");
    Have<UserRacerSkillModel>(R"([{"id": 1, "uri": 3}, {"id": 2, "uri": 4}, {"id": 3, "uri": 3}])");
    Have<UserRacerInbredFactorModel>(R"([{"id": 1, "uri": 3}, {"id": 2, "uri": 3}, {"id": 3, "uri": 5}])");
    table->DeleteRacer(3);
    // The JSON form takes the id from the object, even as a string. An unknown id and an empty
    // value must leave the tables alone.
    table->DeleteRacer(*Json::Read(R"({"id": "5", "n": "ナメ"})"));
    table->DeleteRacer(*Json::Read(R"({"id": 77})"));
    table->DeleteRacer(Value());

    // The caches are dropped and the tables loaded again, so the checks see what was stored and
    // not just what was removed from memory. That is why they go through Get() and not the
    // fixture's table.
    CacheManager::ClearAllCacheClass();
    UserRacerModel::Get()->Load();
    UserRacerSkillModel::Get()->Load();
    UserRacerInbredFactorModel::Get()->Load();
    EXPECT_EQ(Ids(UserRacerModel::Get()->FindAll()), "4");
    // Stops the test here if no skill is left, since the next line reads the first row.
    ASSERT_EQ(UserRacerSkillModel::Count(), 1);
    EXPECT_EQ(UserRacerSkillModel::Get()->First()->userRacerId(), 4);
    EXPECT_EQ(UserRacerInbredFactorModel::Count(), 0);
}
