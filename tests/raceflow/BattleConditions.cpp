#include "raceflow/BattleConditions.h"

#include "data/UserBattleRacerModel.h"

struct BattleConditionsTest : GameTest {};

TEST_F(BattleConditionsTest, TellWhoMayEnter)
{
    // An orange male of four years, rank B, whom the apprentice does not ride.
    UserBattleRacerModel::UpdateById(*Json::Read(R"({"id": 1, "se": 1, "ag": 4, "ri": 5, "ci1": 3, "ci2": 1, "ji": 2})"));
    const auto racer = UserBattleRacerModel::First();
    const struct { BattleConditions conditions; std::string why; } cases[] = {
        {{}, ""}, {{.sex = 1, .age = 4, .rank = 5, .color = 2}, ""}, {{.age = 3}, ""},
        {{.sex = 2}, "性別"}, {{.age = 1}, "年齢"}, {{.age = 2}, "年齢"}, {{.rank = 4}, "ランク"}, {{.color = 7}, "体の色"},
        {{.jockey = 1}, "騎手"}, {{.sex = 2, .age = 1, .rank = 1, .color = 7, .jockey = 1}, "性別"},
    };
    for (const auto& [conditions, why] : cases) {
        const std::string told = conditions.WhyNot(*racer);
        EXPECT_EQ(told.empty(), why.empty()) << told;
        EXPECT_TRUE(told.find(why) != told.npos) << told;
    }
    EXPECT_EQ(BattleConditions().AgeText(), "制限なし");
    EXPECT_EQ(BattleConditions{.sex = 2}.AgeText(), "") << "not everybody may enter";
}
