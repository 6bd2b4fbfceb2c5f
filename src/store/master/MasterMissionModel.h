#pragma once

#include "framework/MissionEnums.h"
#include "store/master/MasterModel.h"

// Something to achieve, and the reward. Its id is the number of its MissionEnum.
class MasterMissionEntity : public BaseEntity {
public:
    MissionGroupTypeEnum MissionGroupType() const { return missionGroupId; }
    const std::string& Name() const { return name; }
    const std::string& Description() const { return description; }
    int RewardItemId() const { return rewardItemId; }
    int RewardQty() const { return rewardQty; }
    bool Enable() const { return enable; }  // else it is not offered

private:
    FIELD(MissionGroupTypeEnum, missionGroupId);
    FIELD(std::string, name, description);
    FIELD(int, rewardItemId, rewardQty);
    FIELD(bool, enable);
};

class MasterMissionModel : public MasterModel<MasterMissionEntity, MasterMissionModel> {
public:
    Row<MasterMissionEntity> FindByMissionId(int missionId) const { return FindById(missionId); }
    Row<MasterMissionEntity> FindThisWeekMission() const;
};
