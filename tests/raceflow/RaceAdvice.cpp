/*
 * Tests which race card is advised for a slug, in general and for its first race. Each case puts a
 * few cards into the master tables through `Offer` and names the expected one by its position,
 * counted from 1. The cards of a case differ in what one rule looks at, so that the order of the
 * rules shows.
 */
#include "raceflow/RaceAdvice.h"

#include "raceflow/RaceEntryTest.h"
#include "store/master/MasterRacecourseModel.h"

struct RaceAdviceTest : RaceEntryTest {
    // Of two places, the second has a tight turn.
    RaceAdviceTest()
    {
        Have<MasterRacecoursePlaceModel>(R"([{"id": 91, "hasTightTurn": false}, {"id": 92, "hasTightTurn": true}])");
    }

    struct Card { int metres, prize = 100, grade = 0, sex = 0; bool hasTightTurn = false; };
    static MasterRaceCardModel::Cards Offer(const std::vector<Card>& cards)
    {
        MasterRaceCardModel::Cards offered;
        // The id is raised before use, so the first card is 9001 and the expected id is 9000 plus
        // the position. Course and card share the id, and the next case writes over the same rows.
        for (int id = 9000; const auto& card : cards) {
            MasterRacecourseModel::Get()->UpdateAndAdd(ValueMap{
                {"id", ++id}, {"distance", card.metres}, {"racecoursePlaceId", card.hasTightTurn ? 92 : 91}});
            MasterRaceCardModel::Get()->UpdateAndAdd(ValueMap{{"id", id}, {"racecourseId", id}, {"firstPrizeMoney", card.prize},
                                                              {"raceGradeId", card.grade}, {"sexId", card.sex}});
            offered.push_back(MasterRaceCardModel::Get()->FindById(id));
        }
        return offered;
    }
};

TEST_F(RaceAdviceTest, DistanceFirstThenHonourThenMoney)
{
    const std::string male = R"({"id": 3, "se": 1, "hwg1": false})", champion = R"({"id": 3, "se": 1, "hwg1": true})",
                      female = R"({"id": 3, "se": 2, "hwg1": false})";
    // Both ends of the range count as inside, so 2600 m beats 1700 m with nine times the prize.
    // Outside it the gap decides: 2700 m is 100 off and beats 1400 and 3000, both 400 off. With
    // 1600 and 2800 the gaps are equal at 200, and the prize settles it.
    const struct { const char* why; std::string racer; std::vector<Card> cards; int chosen; } cases[] = {
        {"none of 1800 to 2600 m", male, {{1400, 900}, {3000, 900}, {2700}}, 3},
        {"all too far", male, {{1600}, {2800, 200}}, 2},
        {"the range counts before the prize", male, {{1700, 900}, {2600}}, 2},
        {"a champion runs for honour", champion, {{2000, 900}, {2000, 100, 3}}, 2},
        {"others do not", male, {{2000, 900}, {2000, 100, 3}}, 1},
        {"a champion without graded races", champion, {{2000}, {2000, 900}}, 2},
        {"among females", female, {{2000, 900}, {2000, 100, 0, 2}}, 2},
        {"the shorter of two prizes", male, {{2200}, {2000}}, 2},
        {"a wide turn", male, {{2000, 100, 0, 0, true}, {2000}}, 2},
        {"nothing to choose by", male, {{2000, 100, 0, 0, true}, {2000, 100, 0, 0, true}}, 1},
    };
    for (const auto& [why, racer, cards, chosen] : cases) {
        Have<UserRacerModel>("[" + racer + "]");
        EXPECT_EQ(ChooseRaceCard(Offer(cards), *UserRacerModel::Get()->FindById(3))->Id(), 9000 + chosen) << why;
    }
    EXPECT_FALSE(ChooseRaceCard({}, *UserRacerModel::Get()->FindById(3)));
}

TEST_F(RaceAdviceTest, ABeginnerRunsAShortWay)
{
    Have<UserRacerModel>(R"([{"id": 3, "se": 2, "hwg1": false}])");  // likes 1800 to 2600 m
    const auto choose = [](const std::vector<Card>& cards) {
        return ChooseFirstRace(Offer(cards), *UserRacerModel::Get()->FindById(3))->Id();
    };
    // Within the range the shorter way comes before the prize, so 2000 m beats 2200 m. The wide
    // turn then rules out 9002, and the prize of 700 beats the card for females, which
    // `ChooseRaceCard` would prefer.
    EXPECT_EQ(choose({{2200, 900}, {2000, 700, 0, 0, true}, {2000, 700}, {2000, 100, 0, 2}}), 9003);
    EXPECT_EQ(choose({{1600}, {2800, 900}}), 9002);  // none suits: the nearest distance, then the highest prize
}
