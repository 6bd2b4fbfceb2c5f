/*
 * Lists the stables other than the one that the player rents.
 */
#include "store/master/MasterStableModel.h"

#include "data/UserModel.h"

std::vector<Row<MasterStableEntity>> MasterStableModel::FindAllNotContract() const
{
    // Read once, before the search, and copied into the lambda.
    const int rented = UserModel::Player()->StableId();
    return FindAllWhere([=](const auto& stable) { return stable.Id() != rented; });
}
