#include "raceflow/JockeyComment.h"

#include <gtest/gtest.h>

#include "data/RaceResultModel.h"
#include "data/UserBattleModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/MessageDataReading.h"
#include "race/presentation/RaceScreenTest.h"

struct JockeyCommentTest : RaceScreenTest {
    JockeyCommentTest() { GameRacerModel::Get()->FindPlayer()->UpdateField({{"di", 1}, {"fi", 3}}); }

    // Twelve arrive, each so many metres behind the one before it. The player's slug has the number 7.
    void Finish(int place, float margin, int jockey = 3)
    {
        RaceResultModel::Get()->DeleteAll();
        for (int order = 1; order <= 12; ++order) {
            const int id = order == place ? 7 : order == 7 ? place : order;
            RaceResultModel::Get()->UpdateAndAdd(ValueMap{{"id", id}, {"order", order}, {"racerTypeId", id == 7 ? 1 : 2},
                {"racerId", id == 7 ? 17 : id}, {"goaledMargin", order == 1 ? 0 : margin}, {"jockeyId", jockey}});
        }
        RaceResultModel::Get()->CalculateRealOrder();
    }
};

TEST_F(JockeyCommentTest, FitsTheRaceAndIsWrittenForEachJockey)
{
    const struct { int place; float margin; int placeBefore, popularity, overweight, tired, form; const char* says; } cases[] = {
        {1, 3, 5, 1, 20, 100, 11, "6"},
        {1, 0, 6, 1, 0, 0, 11, "6"},  // a dead heat
        {1, 1.5f, 1, 1, 0, 0, 11, "61"},
        {1, 10.1f, 1, 1, 0, 0, 11, "62"},
        {1, 10.1f, 6, 1, 0, 0, 11, "63"},
        {2, 1.5f, 2, 1, 20, 100, 11, "71"},
        {2, 5, 1, 1, 20, 100, 11, "77"},  // it led, and tired as all who lead
        {2, 5.1f, 1, 1, 0, 0, 11, "72"},
        {3, 1, 2, 3, 10, 100, 11, "74"},  // two metres behind the winner
        {3, 1, 2, 3, 9, 100, 11, "75"},
        {5, 1, 2, 5, 9, 99, 11, "72"},
        {3, 1, 2, 1, 0, 0, 11, "72"},  // the favourite: even so a good place
        {5, 1, 2, 4, 0, 0, 11, "7"},
        {9, 1, 1, 7, 0, 0, 11, "8"},
        {10, 1, 1, 12, 0, 0, 7, "73"},
        {10, 1, 1, 1, 0, 0, 6, "76"},
    };
    const auto messages = MessageDataReading::ReadCommentaryMessageData();
    for (const auto& [place, margin, placeBefore, popularity, overweight, tired, form, says] : cases) {
        SCOPED_TRACE(says);
        GameDataManager::Instance()->_remain600mOrder = GameDataManager::Instance()->_remain200mOrder = {{7, placeBefore}};
        GameRacerModel::Get()->FindPlayer()->UpdateField({{"popularity", popularity}, {"w", 400 + overweight}, {"iw", 400},
                                                            {"ci", form}});
        UserRacerModel::Get()->FindById(17)->UpdateField({{"ex", tired}});
        for (int jockey = 1; jockey <= 12; ++jockey) {
            Finish(place, margin, jockey);
            EXPECT_EQ(JockeyComment(), std::to_string(5000 + jockey) + says);
            EXPECT_TRUE(messages.contains(JockeyComment()));
        }
    }
}

// The winner is in its best form, strong, and eight metres before it.
TEST_F(JockeyCommentTest, AFavouriteHearsWhatCostItMost)
{
    const ValueMap faultless{{"ci", 11}, {"ils", false}, {"di", 1}, {"sp", 510}, {"str", 3}, {"p", 5}};
    const struct { ValueMap day; RaceCourseConditionEnum ground; std::string says; } cases[] = {
        {{}, RaceCourseConditionEnum::Soft, "7"},
        {{{"ils", true}}, RaceCourseConditionEnum::Firm, "70"},
        {{{"ils", true}, {"ci", 4}}, RaceCourseConditionEnum::Firm, "76"},  // its form cost more than the start
        {{{"ci", 8}}, RaceCourseConditionEnum::Firm, "82"},                 // good form, but the winner's was better
        {{{"di", 8}}, RaceCourseConditionEnum::Firm, "78"},
        {{{"sp", 600}, {"str", 4}}, RaceCourseConditionEnum::Firm, "79"},   // it had rather led
        {{{"str", 1}}, RaceCourseConditionEnum::Firm, "7"},                 // who leads against his nature loses nothing
        {{{"p", 0}}, RaceCourseConditionEnum::Soft, "81"},
        {{{"p", 0}}, RaceCourseConditionEnum::Firm, "7"},
    };
    const auto messages = MessageDataReading::ReadCommentaryMessageData();
    GameRacerModel::Get()->FindById(1)->UpdateField({{"ci", 11}, {"p", 10}});
    for (const auto& [day, ground, says] : cases) {
        SCOPED_TRACE(says);
        const std::string state = Json::Write(ValueMap{{"rc4", 101}, {"rcp1", static_cast<int>(ground)}, {"rwp", 3}});
        UserHoldRaceModel::Get()->First()->UpdateField({{"tsi", state}});
        GameRacerModel::Get()->FindPlayer()->UpdateField(faultless);
        GameRacerModel::Get()->FindPlayer()->UpdateField(day);
        for (int jockey = 1; jockey <= 12; ++jockey) {
            Finish(9, 1, jockey);
            EXPECT_EQ(JockeyComment(), std::to_string(5000 + jockey) + says);
            EXPECT_TRUE(messages.contains(JockeyComment()));
        }
    }
}

// There it runs as on the day when it was registered.
TEST_F(JockeyCommentTest, NobodyIsToldToWaitForABattle)
{
    constexpr int kCardOfBattles = 2101;
    Hold(kCardOfBattles);
    UserBattleModel::Get()->INSERT({{"id", 1}});
    GameRacerModel::Get()->FindPlayer()->UpdateField({{"di", 1}, {"fi", 3}, {"ci", 4}});
    Finish(9, 1);
    EXPECT_EQ(JockeyComment(), "500382");
}

TEST_F(JockeyCommentTest, EachGradeIsCelebratedOnce)
{
    Hold(352);
    Finish(1, 3);
    Have<UserRaceRecordModel>(R"([{"id": 1, "uri": 17, "rci": 352, "ro": 1}, {"id": 2, "uri": 18, "rci": 352, "ro": 1}])");
    EXPECT_EQ(JockeyComment(), "500364");
    Have<UserRaceRecordModel>(R"([{"id": 3, "uri": 17, "rci": 355, "ro": 1}])");
    EXPECT_EQ(JockeyComment(), "50036");
}
