#include "raceflow/JockeyComment.h"

#include <gtest/gtest.h>

#include "data/RaceResultModel.h"
#include "data/UserBattleModel.h"
#include "data/UserRaceRecordModel.h"
#include "framework/MessageDataReading.h"
#include "race/presentation/RaceScreenTest.h"
#include "race/sim/RaceAgain.h"

struct JockeyCommentTest : RaceScreenTest {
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

    // A real race against eleven who are all alike. The player's slug is a little better than they: it would win, if all
    // were well on that day.
    void Race(const ValueMap& day, const ValueMap& rivals = {})
    {
        const auto field = GameRacerModel::Get();
        const auto card = UserHoldRaceModel::Get()->First()->MasterRaceCard();
        for (const auto& racer : field->FindAll()) {
            racer->UpdateField({{"sp", 400}, {"st", 500}, {"ac", 400}, {"spr", 300}, {"p", 10}});
            racer->UpdateField(rivals);
            if (racer->IsPlayer()) racer->UpdateField({{"sp", 410}, {"spr", 310}, {"str", 3}, {"ci", 11}});
            if (racer->IsPlayer()) racer->UpdateField(day);
            racer->UpdatePropertyByDistance(*card);
        }
        field->UpdatePropertyInStart();
        field->CalcRealParameterValues();
        RaceResult::Write(field->SimulateRace(card->HasSlope()));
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

TEST_F(JockeyCommentTest, TheReasonIsWhatCostTheRace)
{
    const struct { ValueMap day, rivals; RaceCourseConditionEnum ground; std::string says; } cases[] = {
        {{{"str", 1}}, {}, RaceCourseConditionEnum::Firm, "77"},  // whoever leads tires
        {{{"ils", true}}, {}, RaceCourseConditionEnum::Firm, "70"},
        {{{"ci", 4}}, {}, RaceCourseConditionEnum::Firm, "76"},
        {{{"ci", 8}}, {}, RaceCourseConditionEnum::Firm, "84"},  // good form, but the winner hopped in the paddock
        {{{"ci", 8}}, {{"ci", 12}}, RaceCourseConditionEnum::Firm, "82"},
        {{{"di", 8}}, {}, RaceCourseConditionEnum::Firm, "78"},
        {{{"w", 420}, {"iw", 400}}, {}, RaceCourseConditionEnum::Firm, "74"},
        {{{"sp", 440}, {"str", 4}}, {}, RaceCourseConditionEnum::Firm, "79"},
        {{{"sp", 397}, {"p", 0}, {"str", 2}}, {}, RaceCourseConditionEnum::Soft, "81"},
        {{{"sp", 405}}, {}, RaceCourseConditionEnum::Firm, "83"},  // boxed in
        {{{"sp", 380}}, {}, RaceCourseConditionEnum::Firm, "73"},  // nothing could have helped it
    };
    const auto messages = MessageDataReading::ReadCommentaryMessageData();
    for (const auto& [day, rivals, ground, says] : cases) {
        SCOPED_TRACE(says);
        Hold(101);
        const std::string state = Json::Write(ValueMap{{"rc4", 101}, {"rcp1", static_cast<int>(ground)}, {"rwp", 3}});
        UserHoldRaceModel::Get()->First()->UpdateField({{"tsi", state}});
        Race(day, rivals);
        for (int jockey = 1; jockey <= 12; ++jockey) {
            RaceResultModel::Get()->FindPlayer()->UpdateField({{"jockeyId", jockey}});
            EXPECT_EQ(JockeyComment(), std::to_string(5000 + jockey) + says);
            EXPECT_TRUE(messages.contains(JockeyComment()));
        }
    }
}

TEST_F(JockeyCommentTest, AnOuterGateMakesTheWayLonger)
{
    constexpr int kOwnGate = 7;
    Hold(101);
    Race({});
    EXPECT_GT(LeadIf({.gate = 1}), LeadIf({.gate = 12}));
    EXPECT_EQ(LeadIf({.gate = kOwnGate}), LeadIf({}));
    const auto messages = MessageDataReading::ReadCommentaryMessageData();
    for (int jockey = 5001; jockey <= 5012; ++jockey) EXPECT_TRUE(messages.contains(std::to_string(jockey) + "86"));
}

// There it runs as on the day when it was registered.
TEST_F(JockeyCommentTest, NobodyIsToldToWaitForABattle)
{
    constexpr int kCardOfBattles = 2101;
    Hold(kCardOfBattles);
    UserBattleModel::Get()->INSERT({{"id", 1}});
    Race({{"ci", 4}, {"sp", 440}});
    RaceResultModel::Get()->FindPlayer()->UpdateField({{"jockeyId", 3}});
    EXPECT_EQ(JockeyComment(), "500384");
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
