/*
 * Turns a race card into the texts, colours and prize money shown for it. The track details come
 * from its racecourse and that course's place, so both tables are loaded first. The second card
 * leaves most fields out and shows the fallbacks.
 */
#include "store/master/MasterRaceCardEntity.h"

#include "store/StoreTest.h"
#include "store/master/MasterRaceCardModel.h"
#include "store/master/MasterRacecourseModel.h"

struct MasterRaceCardEntityTest : StoreTest {};

TEST_F(MasterRaceCardEntityTest, TellsWhatIsRunAndWhere)
{
    Have<MasterRacecoursePlaceModel>(R"([{"id": 1, "name": "大都会", "isClockwise": true, "hasTightTurn": true}])");
    Have<MasterRacecourseModel>(R"([{"id": 10, "racecoursePlaceId": 1, "distance": 1000, "inOutId": 3},
                                    {"id": 11, "racecoursePlaceId": 1, "distance": 1700}])");
    Have<MasterRaceCardModel>(R"([
        {"id": 1, "name": "なめなめ\n記念", "racecourseId": 10, "raceGradeId": 2, "racerClassId": 4, "sexId": 2,
         "firstPrizeMoney": 12000, "fifthPrizeMoney": 30},
        {"id": 2, "racecourseId": 11, "racerClassId": 2}])");
    const auto graded = MasterRaceCardModel::Get()->FindById(1), other = MasterRaceCardModel::Get()->FindById(2);

    EXPECT_EQ(graded->NameSingleLine(), "なめなめ記念");
    // A grade takes the place of the racer class; without a grade the class name is shown.
    EXPECT_EQ(graded->RaceClassName(), "G2");
    EXPECT_EQ(other->RaceClassName(), ExRacerClassEnum::Name(RacerClassEnum::NO_VICTORY));
    EXPECT_EQ(graded->SexName(), "♀");
    EXPECT_EQ(graded->RacecourseName(), "大都会(右)");
    EXPECT_EQ(graded->RacecourseInOutName(), "直線");
    EXPECT_EQ(other->RacecourseInOutName(), "");
    // The place has a tight turn but no slope, hence the two different colours.
    EXPECT_EQ(graded->TightTurnTextColor(), Color::Rgb(0xfbe8ba));
    EXPECT_EQ(graded->SlopeTextColor(), Color::Rgb(0x9e8357));

    // The margin is the distance to the nearer end of the range: 1200 - 1000 = 200 and 1700 - 1600
    // = 100. Both ends belong to the range, so 1700 gives 0 either way.
    EXPECT_EQ(graded->MarginWithDistance(1200, 1600), 200);
    EXPECT_EQ(other->MarginWithDistance(1200, 1600), 100);
    EXPECT_EQ(other->MarginWithDistance(1700, 1800), 0);
    EXPECT_EQ(other->MarginWithDistance(1600, 1700), 0);

    EXPECT_EQ(graded->ShowMoney(), "1億2000万");
    EXPECT_EQ(graded->GetPrizeMoneyText(5), "30万");
    // Prizes run from 1 to 5; a place outside that range wins nothing.
    EXPECT_EQ(graded->GetPrizeMoneyText(0), "0万");
    EXPECT_EQ(graded->GetPrizeMoneyText(6), "0万");
}
