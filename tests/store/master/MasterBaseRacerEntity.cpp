/*
 * Reads the display texts, colours, parents and skills of a base racer through the ids in its row.
 * Each id leads to another table, and the cases cover both a row that is found and an id that
 * leads nowhere.
 */
#include "store/master/MasterBaseRacerEntity.h"

#include "store/StoreTest.h"
#include "store/master/MasterBaseRacerModel.h"
#include "store/master/MasterRacerColorModel.h"
#include "store/master/MasterRacerDistanceModel.h"
#include "store/master/MasterRacerSkillModel.h"

struct MasterBaseRacerEntityTest : StoreTest {};

TEST_F(MasterBaseRacerEntityTest, HasTheTextsOfASlug)
{
    Have<MasterRacerDistanceModel>(R"([{"id": 3, "min": 1200}])");
    Have<MasterRacerColorModel>(R"([{"id": 2, "name": "橙", "value": "ffa500"}])");
    Have<MasterBaseRacerModel>(R"([
        {"id": 1, "name": "ナメ", "distanceId": 3, "flexibilityId": 2, "growthSpeedId": 6, "colorId1": 1, "colorId2": 3,
         "speed": 130, "temper": 15, "sireId": 2, "broodmareId": 0, "age": 4, "rarityId": 5},
        {"id": 2, "name": "ナメ", "colorId1": 1, "colorId2": 2, "sireId": 9}])");
    // Both rows bear the same name and the first one is returned; it is the one whose sireId leads
    // to row 2.
    const auto child = MasterBaseRacerModel::Get()->FindByName("ナメ"), sire = child->Sire();

    EXPECT_EQ(child->DistanceToString(), "1200m-1800m");
    EXPECT_EQ(child->BodySizeId(), 2);
    // Colours 1 and 3 together give colour 2, whose row holds ffa500. The sire's pair of 1 and 2
    // finds no row and falls back to the default Color.
    EXPECT_EQ(child->BodyColorType(), ColorEnum::orange);
    EXPECT_EQ(child->BodyColor(), Color::Rgb(0xffa500));
    EXPECT_EQ(sire->BodyColor(), Color());
    // The scales differ: a temper of 15 ranks above a speed of 130.
    EXPECT_EQ(child->SpeedRankText(), "A");
    EXPECT_EQ(child->TemperRankText(), "S+");
    EXPECT_EQ(child->AgeToString(), "4歳");
    EXPECT_EQ(child->AmountSaleBroodmare(), 10000);

    EXPECT_EQ(child->SireNameText(), "父：ナメ");
    // Parent 0 and the sire's missing parent 9 both read as unknown.
    EXPECT_EQ(child->BroodmareNameText(), "母：不明");
    EXPECT_EQ(sire->SireNameToString(), "不明");
}

TEST_F(MasterBaseRacerEntityTest, HasUpToThreeSkills)
{
    Have<MasterRacerSkillModel>(R"([{"id": 0, "name": "", "additionalInfo": "{\"effects\": []}"},
                                    {"id": 5, "name": "早起き", "additionalInfo": "{\"effects\": []}"}])");
    Have<MasterBaseRacerModel>(R"([{"id": 1, "skillId1": 5, "skillId2": 0, "skillId3": 6}])");
    const auto racer = MasterBaseRacerModel::Get()->First();
    EXPECT_EQ(racer->MasterRacerSkill1()->Name(), "早起き");
    // Row 0 exists but has no name, and the slot still counts as empty; row 6 does not exist at
    // all.
    EXPECT_FALSE(racer->MasterRacerSkill2());
    EXPECT_FALSE(racer->MasterRacerSkill3());
}
