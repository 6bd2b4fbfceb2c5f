/*
 * Lists the farms a player could move to by leaving out the one whose id the player's record
 * holds.
 */
#include "store/master/MasterGrasslandModel.h"

#include "data/UserModel.h"

std::vector<Row<MasterGrasslandEntity>> MasterGrasslandModel::FindAllNotContract() const
{
    const int rented = UserModel::Player()->GrasslandId();
    return FindAllWhere([=](const auto& farm) { return farm.Id() != rented; });
}
