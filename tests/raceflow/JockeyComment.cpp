/*
 * Checks the id of the jockey's comment, which is 5000 plus the jockey, followed by one digit. A
 * win gives 6; otherwise popularity decides, not the place: 6th favourite or better gives 7, 7th
 * or worse 8. Jockey 3, second as the favourite, says "50037".
 */
#include "raceflow/JockeyComment.h"

#include <gtest/gtest.h>

#include "data/RaceResultModel.h"
#include "framework/text/MessageDataReading.h"
#include "race/presentation/RaceScreenTest.h"

struct JockeyCommentTest : RaceScreenTest {};

TEST_F(JockeyCommentTest, EachJockeySpeaksOfVictoryAndOfWhatWasExpected)
{
    const struct { int place, popularity; const char* says; } cases[] = {
        {1, 12, "6"}, {2, 1, "7"}, {12, 6, "7"}, {2, 7, "8"}, {12, 12, "8"}};
    const auto messages = MessageDataReading::ReadCommentaryMessageData();
    for (const auto& [place, popularity, says] : cases) {
        GameRacerModel::Get()->FindPlayer()->UpdateField({{"popularity", popularity}});
        for (int jockey = 1; jockey <= 12; ++jockey) {
            RaceResultModel::Get()->DeleteAll();
            RaceResultModel::Get()->UpdateAndAdd(
                ValueMap{{"id", 7}, {"order", place}, {"racerTypeId", 1}, {"racerId", 17}, {"jockeyId", jockey}});
            RaceResultModel::Get()->FindPlayer()->UpdateField({{"realOrder", place}});
            EXPECT_EQ(JockeyComment(), std::to_string(5000 + jockey) + says);
            // An id that is composed correctly must also have a text in the commentary data.
            EXPECT_TRUE(messages.contains(JockeyComment()));
        }
    }
}
