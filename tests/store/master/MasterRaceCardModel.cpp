/*
 * Decides which races a slug may enter, first for entrants given directly, then for the slug the
 * player has selected. A card must fit in month, age, class and sex. In the second case these
 * facts are drawn from the user's calendar, the racer's row and its skills, with the selection
 * held in a global value.
 */
#include "store/master/MasterRaceCardModel.h"

#include "data/UserModel.h"
#include "data/UserRacerModel.h"
#include "data/UserRacerSkillModel.h"
#include "engine/App.h"
#include "framework/state/GameDataManager.h"
#include "framework/state/GlobalValue.h"
#include "store/StoreTest.h"
#include "store/master/MasterRaceAgeConditionModel.h"

struct MasterRaceCardModelTest : StoreTest {
    App app;
};

TEST_F(MasterRaceCardModelTest, WhoMayEnterWhat)
{
    Have<MasterRaceAgeConditionModel>(
        R"([{"id": 1, "minMonth": 24, "maxMonth": 35}, {"id": 2, "minMonth": 36, "maxMonth": 999}])");
    Have<MasterRaceCardModel>(R"([
        {"id": 1, "month": 5, "racerClassId": 2, "sexId": 0, "raceAgeConditionId": 1},
        {"id": 2, "month": 5, "racerClassId": 8, "sexId": 2, "raceAgeConditionId": 1},
        {"id": 3, "month": 5, "racerClassId": 1, "sexId": 0, "raceAgeConditionId": 1},
        {"id": 4, "month": 6, "racerClassId": 2, "sexId": 0, "raceAgeConditionId": 1},
        {"id": 5, "month": 5, "racerClassId": 2, "sexId": 1, "raceAgeConditionId": 2, "raceGradeId": 1},
        {"id": 6, "month": 5, "racerClassId": 2, "sexId": 0, "raceAgeConditionId": 2, "raceGradeId": 3,
         "raceUseType": 1}])");
    const auto cards = MasterRaceCardModel::Get();

    using enum SexEnum;
    // Both ends of an age range count, so 24 and 35 months are in while 23 and 36 are out. Card 2
    // has sexId 2, yet it opens to Neither, and to a male whose last field is true. Its class 8
    // admits a class 2 racer. Card 6 fits the male of 36 months but stays out because of its
    // raceUseType.
    const struct { Rules::RaceEntrant racer; std::string open; } cases[] = {
        {{24, Male, 2, false}, "1"},      {{35, Male, 2, true}, "1 2"}, {{30, Female, 2, false}, "1 2"},
        {{30, Neither, 2, false}, "1 2"}, {{23, Male, 2, false}, ""},   {{36, Male, 2, false}, "5"},
        {{36, Female, 2, false}, ""},     {{30, Male, 1, false}, "3"},
    };
    for (const auto& [racer, open] : cases)
        EXPECT_EQ(Ids(cards->FindPossibleRunRaceList(5, racer)), open)
            << racer.ageMonth << " months, sex " << static_cast<int>(racer.sex) << ", class " << racer.classId;

    // Card 6 is missing here too, and from the graded races below in spite of its grade.
    EXPECT_EQ(Ids(cards->FindAllByMonth(5)), "1 2 3 5");
    EXPECT_EQ(Ids(cards->FindAllGradeRaceByMonth(5)), "5");

    // With nothing selected the result is empty, not an error.
    EXPECT_FALSE(cards->FindSelectedRaceCard());
    GameDataManager::Instance()->_selectRaceCardId = 4;
    EXPECT_EQ(cards->FindSelectedRaceCard()->Id(), 4);
}

TEST_F(MasterRaceCardModelTest, TheSelectedSlugSeesTheRacesOfThisMonth)
{
    Have<MasterRaceAgeConditionModel>(
        R"([{"id": 1, "minMonth": 24, "maxMonth": 35}, {"id": 2, "minMonth": 32, "maxMonth": 99}])");
    Have<MasterRaceCardModel>(R"([{"id": 1, "month": 5, "racerClassId": 2, "sexId": 2, "raceAgeConditionId": 1},
                                  {"id": 2, "month": 6, "racerClassId": 2, "sexId": 0, "raceAgeConditionId": 1}])");
    // Month 41 is three years and 5 months, so the races of month 5 apply. The racer born in month
    // 10 is 31 months old, which fits the first age range and is one short of the second.
    Have<UserModel>(R"({"id": 1, "egt": 41})");
    Have<UserRacerModel>(R"({"id": 3, "bgt": 10, "se": 1, "cli": 2})");
    const auto cards = MasterRaceCardModel::Get();
    // No racer is selected yet, so no race is open.
    EXPECT_EQ(Ids(cards->FindPossibleRunRaceList()), "");

    GlobalValue::selectedRacerId = 3;
    EXPECT_EQ(Ids(MasterRaceAgeConditionModel::Get()->FindBySelectRacerId()), "1");
    EXPECT_EQ(Ids(cards->FindPossibleRunRaceList()), "");
    // The race has sexId 2 and the racer's se is 1, which bars it until this active skill belongs
    // to it.
    Have<UserRacerSkillModel>(R"({"id": 1, "uri": 3, "rsi": 28, "actv": true})");
    EXPECT_EQ(Ids(cards->FindPossibleRunRaceList()), "1");
    // The global outlives the fixture and would leave a selected racer to later tests.
    GlobalValue::selectedRacerId = 0;
}
