/*
 * Checks the names proposed for racers, which are made by joining two stored parts or a crown and
 * one part. A proposal must contain no forbidden pair and must not belong to a racer the user has,
 * and it is empty when nothing is left.
 */
#include "data/NameControlManager.h"

#include "data/UserRacerModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterRandomRivalRacerNameModel.h"
#include "store/master/MasterRandomRivalRacerNameNgPairModel.h"

using namespace NameControlManager;

struct NameControlManagerTest : StoreTest {};

TEST_F(NameControlManagerTest, ProposesWhatCanBeGiven)
{
    EXPECT_EQ(GetNoDuplicatedRandomFullName(), "");

    Have<MasterRandomRivalRacerNameModel>(R"([{"id": 1, "name": "ナメ"}, {"id": 2, "name": "クジ"}])");
    Have<MasterRandomRivalRacerNameNgPairModel>(R"([{"id": 1, "ngName": "メナ"}, {"id": 2, "ngName": "ジク"}])");
    Have<UserRacerModel>(R"([{"id": 1, "n": "クジナメ"}])");
    // Two parts make four names. ナメナメ contains メナ, クジクジ contains ジク and クジナメ is taken, so every
    // draw must give the fourth.
    for (int i = 0; i < 20; ++i) EXPECT_EQ(GetNoDuplicatedRandomFullName(), "ナメクジ");

    Have<UserRacerModel>(R"([{"id": 2, "n": "ナメクジ"}, {"id": 3, "n": "王ナメ"}, {"id": 4, "n": "ナメ王"}])");
    EXPECT_EQ(GetNoDuplicatedRandomFullName(), "");
    // The flag puts the crown in front. 王ナメ and ナメ王 are both taken, which leaves クジ on either
    // side.
    EXPECT_EQ(GetNoDuplicatedRandomFullNameWithCrown("王", true), "王クジ");
    EXPECT_EQ(GetNoDuplicatedRandomFullNameWithCrown("王", false), "クジ王");
}

TEST_F(NameControlManagerTest, CountsAllPairs)
{
    Have<MasterRandomRivalRacerNameModel>(
        R"([{"id": 1, "name": "ナメ"}, {"id": 2, "name": "クジ"}, {"id": 3, "name": "ラ"}])");
    Have<MasterRandomRivalRacerNameNgPairModel>(R"([{"id": 1, "ngName": "ララ"}])");
    // With three parts, number / 3 picks the first and number % 3 the second, so 3 gives クジナメ.
    // Number 8 gives the forbidden ララ and so the skip text, and 9 starts over at 0.
    const struct { int number; std::string name; } cases[] = {
        {0, "ナメナメ"}, {1, "ナメクジ"}, {3, "クジナメ"}, {8, "エヌジースキップ"}, {9, "ナメナメ"}};
    for (const auto& [number, name] : cases) EXPECT_EQ(GetSerialFullName(number), name) << number;
}
