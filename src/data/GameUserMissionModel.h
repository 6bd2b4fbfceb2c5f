#pragma once

#include "framework/MissionEnums.h"
#include "store/BaseModel.h"

class MasterMissionEntity;

// How far the player is with a mission, on this phone.
class GameUserMissionEntity : public BaseEntity {
public:
    int MissionId() const { return id; }
    MissionStatusEnum MissionStatusType() const { return missionStatus; }
    Row<MasterMissionEntity> MasterMission() const;

private:
    FIELD(MissionStatusEnum, missionStatus);
};

// A row for each mission of the master data. Missions do not count by themselves: whoever sees one fulfilled clears it.
class GameUserMissionModel : public BaseModel<GameUserMissionEntity, GameUserMissionModel> {
public:
    void Initalize();  // after the master data: opens all that are new
    void ClearMission(MissionEnum mission);  // unless it was cleared before

    void UpdateMissionStatus(int missionId, MissionStatusEnum status);  // and saves
    void UpdateOnlyMissionStatus(int missionId, MissionStatusEnum status);

    Row<GameUserMissionEntity> FindThisWeekRace() const;  // none when its reward was received

private:
    bool IsKeptTwice() const override { return true; }  // no server knows what was fulfilled, and not yet rewarded
};
extern template std::shared_ptr<GameUserMissionModel> CacheManager::GetClass();
