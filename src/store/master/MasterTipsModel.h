#pragma once

#include "store/master/MasterModel.h"

// What the advisor says at home in one month of the game's calendar. Both count from 1.
class MasterTipsEntity : public BaseEntity {
public:
    const std::string& MessageId() const { return messageId; }
    int Year() const { return year; }
    int Month() const { return month; }

private:
    FIELD(std::string, messageId);
    FIELD(int, year, month);
};

class MasterTipsModel : public MasterModel<MasterTipsEntity, MasterTipsModel> {};
