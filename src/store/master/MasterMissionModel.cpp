#include "store/master/MasterMissionModel.h"

Row<MasterMissionEntity> MasterMissionModel::FindThisWeekMission() const
{
    return FindWhere([](const auto& mission) {
        return mission.Enable() && mission.MissionGroupType() == MissionGroupTypeEnum::ThisWeek;
    });
}
