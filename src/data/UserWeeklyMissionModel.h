#pragma once

#include "store/BaseModel.h"

// The race that is this week's mission.
class UserWeeklyMissionEntity : public BaseEntity {
public:
    int MissionId() const { return mi; }
    const std::string& MissionWeek() const { return mw; }  // the start of the week, in UTC
    int RaceCardId() const { return rci; }
    bool IsLastLoginLastWeek() const;

private:
    FIELD(int, mi);
    FIELD(std::string, mw);
    FIELD(int, rci);
};

// Updated at every login. Only the first row is used.
class UserWeeklyMissionModel : public BaseModel<UserWeeklyMissionEntity, UserWeeklyMissionModel> {};
