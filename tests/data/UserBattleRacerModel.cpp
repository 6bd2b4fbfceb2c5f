/*
 * Checks the texts of a racer entered in a battle, and the events sent when racers take or leave a
 * place in the team. The text tests write row 1 from JSON through With and read it back. The event
 * test subscribes to one place before it stores racers, and so hears only of those in it.
 */
#include "data/UserBattleRacerModel.h"

#include "store/StoreTest.h"
#include "store/master/MasterRacerDistanceModel.h"

namespace {
struct UserBattleRacerModelTest : StoreTest {
    // Takes the inside of a JSON object and adds the id, so each call writes the same row and
    // First() returns it.
    static Row<UserBattleRacerEntity> With(const std::string& values)
    {
        UserBattleRacerModel::UpdateById(*Json::Read(R"({"id": 1, )" + values + "}"));
        return UserBattleRacerModel::First();
    }
};
}

TEST_F(UserBattleRacerModelTest, WritesItsWeightAsItIs)
{
    // The step is added to the weight before the difference to iw is taken: 540 + 20 = 560, which
    // is 160 above 400. Without a difference the brackets are left out, and the flag colours both
    // numbers.
    const struct { std::string values; int step; std::string plain, red; } cases[] = {
        {R"("w": 420, "iw": 400)", 0, "420kg(+20)", "<color=#d03f3d>420kg</color>(<color=#d03f3d>+20</color>)"},
        {R"("w": 400, "iw": 400)", 0, "400kg", "<color=#d03f3d>400kg</color>"},
        {R"("w": 390, "iw": 400)", 0, "390kg(-10)", "<color=#d03f3d>390kg</color>(<color=#d03f3d>-10</color>)"},
        {R"("w": 540, "iw": 400)", 20, "560kg(+160)", "<color=#d03f3d>560kg</color>(<color=#d03f3d>+160</color>)"},
    };
    for (const auto& [values, step, plain, red] : cases) {
        EXPECT_EQ(With(values)->WeightString(false, step), plain);
        EXPECT_EQ(With(values)->WeightString(true, step), red);
    }
}

TEST_F(UserBattleRacerModelTest, HasTheTextsOfASlug)
{
    Have<MasterRacerDistanceModel>(R"([{"id": 3, "min": 1200}])");
    const auto racer = With(R"("sirn": "", "brmn": "ナメ子", "di": 3, "fi": 2, "ex": 10, "sp": 130, "cli": 5)");
    EXPECT_EQ(racer->SireNameText(), "父：なし");
    EXPECT_EQ(racer->BroodmareNameText(), "母：ナメ子");
    EXPECT_EQ(racer->DistanceMax(), 1800);
    // The change is added to the stored 10: 10 - 15 would be -5 and is held at 0, while 10 + 5
    // gives 15.
    EXPECT_EQ(racer->GetExhaustionString(false, -15), "0%");
    EXPECT_EQ(racer->GetExhaustionString(true, 5), "<color=#d03f3d>15%</color>");
    EXPECT_EQ(racer->SpeedRankText(), "A");
    EXPECT_EQ(racer->ClassType(), RacerClassEnum::None);
    EXPECT_EQ(racer->HomeTownText(), "");
}

TEST_F(UserBattleRacerModelTest, TellsWhoTakesAPlaceInTheTeam)
{
    // This place has the number 5 in crti, so racers 2 and 3 are in it and racer 1 is not.
    constexpr auto kPlace = BattleRegisterTypeEnum::FOUR_YEARS_OLD_MALE;
    Living screen;
    std::string diary;
    UserBattleRacerModel::AddEvent(kPlace).Subscribe(&screen, [&](const auto& change) {
        diary += "+" + std::to_string(change.item->Id());
    });
    UserBattleRacerModel::RemoveEvent(kPlace).Subscribe(&screen, [&](const auto& change) {
        diary += "-" + std::to_string(change.item->Id());
    });
    UserBattleRacerModel::UpdateById(ValueList{ValueMap{{"id", 1}, {"crti", 4}, {"uri", 9}},
                                               ValueMap{{"id", 2}, {"crti", 5}}, ValueMap{{"id", 3}, {"crti", 5}}});
    // Two racers have this place, and the first of them is returned.
    EXPECT_EQ(UserBattleRacerModel::FindByBattleRacerType(kPlace)->Id(), 2);
    EXPECT_EQ(UserBattleRacerModel::FindByUserRacerId(9)->Id(), 1);
    UserBattleRacerModel::DeleteById(1);
    UserBattleRacerModel::DeleteById(2);
    // Racer 1 has another place, so neither its arrival nor its removal is in the diary. Racer 3
    // stays, so it has no minus.
    EXPECT_EQ(diary, "+2+3-2");
}
