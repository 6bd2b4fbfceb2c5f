#pragma once

#include "framework/enums/MissionEnums.h"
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
    using Missions = std::vector<Row<MasterMissionEntity>>;

    Row<MasterMissionEntity> FindByMissionId(int missionId) const { return FindById(missionId); }
    Row<MasterMissionEntity> FindThisWeekMission() const;

    // The offered missions of a group, ordered by id: either those that the server knows as completed, or all others.
    // This and all functions below read the player's tables, and are defined in data/OpenToPlayer.cpp.
    Missions FindAllOf(MissionGroupTypeEnum group, bool isCompleted) const;
    Missions FindAllBasicMission(bool isCompleted) const { return FindAllOf(MissionGroupTypeEnum::Basic, isCompleted); }
    Missions FindAllRaceMission(bool isCompleted) const { return FindAllOf(MissionGroupTypeEnum::Race, isCompleted); }
    Missions FindAllBreedMission(bool isCompleted) const { return FindAllOf(MissionGroupTypeEnum::Breed, isCompleted); }
    Missions FindAllThisWeekMission(bool isCompleted) const
    {
        return FindAllOf(MissionGroupTypeEnum::ThisWeek, isCompleted);
    }

    // Filter by the progress stored on this device. Missions whose reward was received are left out.
    static Missions GetClearedMission(const Missions& list);
    static Missions GetNotClearedMission(const Missions& list);
    static Missions OrderByClearedAndNotClearedMission(const Missions& list);
};
