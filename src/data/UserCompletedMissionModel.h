/*
 * Stores which missions are fulfilled and whether their reward was received, with lookup, removal
 * and a stream of additions keyed on the mission.
 */
#pragma once

#include "store/BaseModel.h"

class MasterMissionEntity;

// A mission of which the server knows that it was fulfilled.
class UserCompletedMissionEntity : public BaseEntity {
public:
    int MissionId() const { return mi; }
    // A row can exist while this is still false: fulfilling a mission and receiving its reward are
    // separate.
    bool IsRewardReceived() const { return rr; }
    Row<MasterMissionEntity> MasterMission() const;

private:
    FIELD(int, mi);
    FIELD(bool, rr);
};

class UserCompletedMissionModel : public BaseModel<UserCompletedMissionEntity, UserCompletedMissionModel> {
public:
    std::string TableName() const override { return "user_missions"; }

    Row<UserCompletedMissionEntity> FindByMissionId(int missionId) const;
    void RemoveByMissionId(int missionId);  // and saves
    Stream<Change> ObserveAddEvent() const { return ObserveAdd(); }
};
