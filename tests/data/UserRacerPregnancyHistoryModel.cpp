/*
 * Checks pregnancies, which run for eleven months from conception by the owner's calendar, and the
 * link from a pregnancy to its foal. Time left depends on the owner's elapsed months, while
 * IsPregnancy and ClassType depend on the slug whose id the pregnancy keeps. Lookups go by
 * broodmare or by fetus.
 */
#include "data/UserRacerPregnancyHistoryModel.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "store/StoreTest.h"

struct UserRacerPregnancyHistoryModelTest : StoreTest {
    const std::shared_ptr<UserRacerPregnancyHistoryModel> table = UserRacerPregnancyHistoryModel::Get();
};

TEST_F(UserRacerPregnancyHistoryModelTest, LastsElevenMonths)
{
    Have<UserModel>(R"({"id": 1, "egt": 20})");
    // Months left are conception + 11 - 20. Conception at 21 lies in the future and gives 12,
    // which is not yet a pregnancy. At 0 the foal is due, and it counts as both birth and born; at
    // -1 it is only born.
    const struct { int conception, monthsLeft; bool isPregnant, isBirth, isBorn; } cases[] = {
        {21, 12, false, false, false}, {20, 11, true, false, false}, {10, 1, true, false, false},
        {9, 0, false, true, true},     {8, -1, false, false, true},
    };
    for (const auto& [conception, monthsLeft, isPregnant, isBirth, isBorn] : cases) {
        table->UpdateAndAdd(ValueMap{{"id", 1}, {"bi", 4}, {"pgt", conception}});
        EXPECT_EQ(table->First()->MonthsToBirth(), monthsLeft);
        EXPECT_EQ(bool(table->FindPregnancyBroodmareByBroodmareId(4)), isPregnant) << conception;
        // The flags stand for list sizes, 1 or 0, since row 1 is rewritten for each case and stays
        // the only one.
        EXPECT_EQ(table->FindAllBirthFoal().size(), isBirth) << conception;
        EXPECT_EQ(table->FindAllFoal().size(), isBorn) << conception;
        EXPECT_EQ(table->FindAllPregnancyHistoryByBroodmareId(4).size(), isBorn) << conception;
    }
}

TEST_F(UserRacerPregnancyHistoryModelTest, ABroodmareHasALastPregnancy)
{
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 1, "bi": 4, "pgt": 5}, {"id": 2, "bi": 4, "pgt": 30},
                                             {"id": 3, "bi": 4, "pgt": 30}, {"id": 4, "bi": 6, "pgt": 40}])");
    // The latest conception wins, and between rows 2 and 3, both at 30, the first is taken. Row 4
    // is later but belongs to another broodmare.
    EXPECT_EQ(table->FindByBroodmareId(4)->Id(), 2);
    EXPECT_FALSE(table->FindByBroodmareId(5));
}

TEST_F(UserRacerPregnancyHistoryModelTest, TheFoalIsASlugOfThePlayers)
{
    Have<UserRacerPregnancyHistoryModel>(R"([{"id": 1, "fi": 7}])");
    const auto pregnancy = table->FindByFetusId(7);
    // No slug 7 exists yet, so there is no pregnancy. The same row answers differently once the
    // slug is stored as class 16, so the slug is looked up at each call.
    EXPECT_FALSE(pregnancy->IsPregnancy());
    Have<UserRacerModel>(R"({"id": 7, "cli": 16})");
    EXPECT_TRUE(pregnancy->IsPregnancy());
    // Birth keeps the id and changes only the class, so the pregnancy still finds its foal.
    Have<UserRacerModel>(R"({"id": 7, "cli": 10})");
    EXPECT_EQ(pregnancy->ClassType(), RacerClassEnum::CHILD);

    // An id that no row has must delete nothing.
    table->DeleteByFetusId(8);
    EXPECT_TRUE(table->First());
    table->DeleteByFetusId(7);
    EXPECT_FALSE(table->First());
}
