#pragma once

#include "store/BaseModel.h"

// The race that is this week's mission.
class UserWeeklyMissionEntity : public BaseEntity {
public:
    int MissionId() const { return mi; }
    const std::string& MissionWeek() const { return mw; }  // when the week has begun, in universal time
    int RaceCardId() const { return rci; }
    bool IsLastLoginLastWeek() const;

private:
    FIELD(int, mi);
    FIELD(std::string, mw);
    FIELD(int, rci);
};

// Comes with every log-in; its first row counts.
class UserWeeklyMissionModel : public BaseModel<UserWeeklyMissionEntity, UserWeeklyMissionModel> {};
