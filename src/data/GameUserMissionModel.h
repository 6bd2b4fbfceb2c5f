#pragma once

#include "framework/enums/MissionEnums.h"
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

// One row for each mission of the master data. The code that sees a mission fulfilled must call ClearMission.
class GameUserMissionModel : public BaseModel<GameUserMissionEntity, GameUserMissionModel> {
public:
    void Initalize();  // call after the master data are loaded; opens new missions
    void ClearMission(MissionEnum mission);  // does nothing if it was cleared before

    void UpdateMissionStatus(int missionId, MissionStatusEnum status);  // and saves
    void UpdateOnlyMissionStatus(int missionId, MissionStatusEnum status);

    Row<GameUserMissionEntity> FindThisWeekRace() const;  // null after its reward was received

private:
    bool IsKeptTwice() const override { return true; }  // the server does not know them until the reward is taken
};
extern template std::shared_ptr<GameUserMissionModel> CacheManager::GetClass();
