#pragma once

#include "store/master/MasterModel.h"

// The bonus for a total of `count` days with a login.
class MasterTotalLoginBonusEntity : public BaseEntity {
public:
    enum class RelationEnum { Item = 1, Jockey, Racer };

    int Count() const { return count; }  // of days
    RelationEnum RelationType() const { return relation; }
    int RelationId() const { return relationId; }  // a base racer or an item; for a jockey, the item of the contract
    int Amount() const { return quantity; }
    const std::string& Description() const { return description; }
    const std::string& MessageId() const { return messageId; }  // what the advisor says

private:
    FIELD(int, count);
    FIELD(RelationEnum, relation);
    FIELD(int, relationId, quantity);
    FIELD(std::string, description, messageId);
};

class MasterTotalLoginBonusModel : public MasterModel<MasterTotalLoginBonusEntity, MasterTotalLoginBonusModel> {};
