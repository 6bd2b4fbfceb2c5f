#pragma once

#include "store/master/MasterModel.h"

// The bonus for logging in on `count` days in a row.
class MasterContinuationLoginBonusEntity : public BaseEntity {
public:
    int Count() const { return count; }  // of days
    int FriendPointAmount() const { return friendPointQuantity; }
    int GoldAmount() const { return goldQuantity; }
    const std::string& Description() const { return description; }
    const std::string& MessageId() const { return messageId; }  // what the advisor says

private:
    FIELD(int, count, friendPointQuantity, goldQuantity);
    FIELD(std::string, description, messageId);
};

class MasterContinuationLoginBonusModel
    : public MasterModel<MasterContinuationLoginBonusEntity, MasterContinuationLoginBonusModel> {};
