/*
 * Checks how a training menu is found by course, treatment and type. For course 4 the request 4,
 * 2, 3 finds the row with 4, 0, 0, so the other two numbers do not matter there.
 */
#include "store/master/MasterTrainingMenuModel.h"

#include "store/StoreTest.h"

struct MasterTrainingMenuModelTest : StoreTest {};

TEST_F(MasterTrainingMenuModelTest, TheSewerHasOneMenu)
{
    Have<MasterTrainingMenuModel>(R"([
        {"id": 1, "trainingCourseMaterialId": 1, "trainingTreatmentId": 2, "trainingTypeId": 3},
        {"id": 2, "trainingCourseMaterialId": 4, "trainingTreatmentId": 0, "trainingTypeId": 0}])");
    const auto menus = MasterTrainingMenuModel::Get();
    EXPECT_EQ(menus->FindByTrainig(1, 2, 3)->Id(), 1);
    EXPECT_EQ(menus->FindByTrainig(4, 2, 3)->Id(), 2);
    // Course 1 needs all three to match: zeros in the request do not stand for any treatment or
    // type.
    EXPECT_FALSE(menus->FindByTrainig(1, 0, 0));
}
