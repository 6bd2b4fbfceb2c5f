/*
 * Checks that the lists of stables and grasslands on offer leave out what the player already
 * rents. The one player row takes stable 2 out of the first list and grassland 3 out of the
 * second.
 */
#include "store/master/MasterStableModel.h"

#include "data/UserModel.h"
#include "store/StoreTest.h"
#include "store/master/MasterGrasslandModel.h"

struct MasterStableModelTest : StoreTest {};

TEST_F(MasterStableModelTest, TheOwnerIsOfferedWhatIsNotRentedYet)
{
    Have<UserModel>(R"({"id": 1, "si": 2, "gi": 3})");
    Have<MasterStableModel>(R"([{"id": 1}, {"id": 2}, {"id": 3}])");
    Have<MasterGrasslandModel>(R"([{"id": 1}, {"id": 2}, {"id": 3}])");
    EXPECT_EQ(Ids(MasterStableModel::Get()->FindAllNotContract()), "1 3");
    EXPECT_EQ(Ids(MasterGrasslandModel::Get()->FindAllNotContract()), "1 2");
}
