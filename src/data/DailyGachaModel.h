#pragma once

#include "engine/DateTime.h"
#include "store/BaseModel.h"

// The last free draw of the lottery.
class DailyGachaEntity : public BaseEntity {
public:
    DateTime GachaTime() const;  // local time
    bool IsExecuted() const;     // today

private:
    FIELD(std::string, gachaTime);
};

// One draw a day is free. The server counts as well, and refuses a second one.
class DailyGachaModel : public BaseModel<DailyGachaEntity, DailyGachaModel> {
public:
    void UpdateAndAdd(const Value& draw) override;  // replaces the previous draw

    bool IsFree() const { return !First() || !First()->IsExecuted(); }
    void SetExecuted();  // stores a draw made now, and saves
};
