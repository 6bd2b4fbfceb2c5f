/*
 * Opens the detail view for racer 3 while racer 2 is stored as well, so the name shows that the id
 * decides.
 */
#include "data/UserRacerModel.h"
#include "support/GameTest.h"
#include "ways/EnergyRecoveryView.h"

struct EnergySireDetailPresenterTest : GameTest {};

TEST_F(EnergySireDetailPresenterTest, ShowsTheSlugInItsName)
{
    Have<UserRacerModel>(R"([{"id": 2, "n": "イナズマ", "cli": 13, "se": 1}, {"id": 3, "n": "ゴロゴロウ", "cli": 13, "se": 1}])");
    EnergyRecoveryView::CreateEnergySireDetail(3);
    Play(0.5);
    EXPECT_TRUE(Sees("ゴロゴロウ"));
}
