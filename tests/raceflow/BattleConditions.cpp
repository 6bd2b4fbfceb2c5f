/*
 * Holds one slug against several sets of conditions. A condition left out lets everyone in, and
 * each refused row sets just one, so a failure points to it. Age 3 admits this slug of four years,
 * and rank 5 admits it where 4 does not.
 */
#include "raceflow/BattleConditions.h"

#include "data/UserBattleRacerModel.h"

struct BattleConditionsTest : GameTest {};

TEST_F(BattleConditionsTest, TellWhoMayEnter)
{
    // An orange male of four years, rank B, not ridden by the apprentice.
    UserBattleRacerModel::UpdateById(*Json::Read(R"({"id": 1, "se": 1, "ag": 4, "ri": 5, "ci1": 3, "ci2": 1, "ji": 2})"));
    const struct { BattleConditions conditions; bool areMet; } cases[] = {
        {{}, true}, {{.sex = 1, .age = 4, .rank = 5, .color = 2}, true}, {{.age = 3}, true},
        {{.sex = 2}, false}, {{.age = 1}, false}, {{.age = 2}, false}, {{.rank = 4}, false}, {{.color = 7}, false},
        {{.jockey = 1}, false},
    };
    for (const auto& [conditions, areMet] : cases)
        EXPECT_EQ(conditions.Allow(*UserBattleRacerModel::First()), areMet)
            << conditions.sex << conditions.age << conditions.rank << conditions.color << conditions.jockey;
}
