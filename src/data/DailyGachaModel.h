#pragma once

#include "engine/DateTime.h"
#include "store/BaseModel.h"

// The last free draw of the lottery.
class DailyGachaEntity : public BaseEntity {
public:
    DateTime GachaTime() const;  // on the device's clock face
    bool IsExecuted() const;     // today

private:
    FIELD(std::string, gachaTime);
};

// One draw a day is free. The server counts as well, and refuses a second one.
class DailyGachaModel : public BaseModel<DailyGachaEntity, DailyGachaModel> {
public:
    void UpdateAndAdd(const Value& draw) override;  // in place of the last one

    bool IsFree() const { return !First() || !First()->IsExecuted(); }
    void SetExecuted();  // just now; and saves
};
