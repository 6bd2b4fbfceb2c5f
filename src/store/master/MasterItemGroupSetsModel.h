#pragma once

#include "store/master/MasterModel.h"

class MasterItemEntity;

// One item of a set, and its amount. Rows with the same GroupId() form a set.
class MasterItemGroupSetsEntity : public BaseEntity {
public:
    int GroupId() const { return groupId; }  // the number of the set
    int ItemId() const { return itemId; }
    Row<MasterItemEntity> Item() const;
    int Amount() const { return qty; }

private:
    FIELD(int, groupId, itemId, qty);
};

class MasterItemGroupSetsModel : public MasterModel<MasterItemGroupSetsEntity, MasterItemGroupSetsModel> {
public:
    std::vector<Row<MasterItemGroupSetsEntity>> FindAllByGroupId(int groupId) const;
};
