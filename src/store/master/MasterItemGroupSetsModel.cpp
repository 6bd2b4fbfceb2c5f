/*
 * Links the rows of a set to their items: one lookup gathers the rows with a group number, the
 * other leads from a row to its item.
 */
#include "store/master/MasterItemGroupSetsModel.h"

#include "store/master/MasterItemModel.h"

Row<MasterItemEntity> MasterItemGroupSetsEntity::Item() const { return MasterItemModel::Get()->FindById(itemId); }

std::vector<Row<MasterItemGroupSetsEntity>> MasterItemGroupSetsModel::FindAllByGroupId(int groupId) const
{
    return FindAllWhere([=](const auto& member) { return member.GroupId() == groupId; });
}
