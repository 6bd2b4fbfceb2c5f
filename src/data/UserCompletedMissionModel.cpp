/*
 * Finds fulfilled missions by mission id rather than by row id, and deletes them.
 */
#include "data/UserCompletedMissionModel.h"

#include "store/master/MasterMissionModel.h"

Row<MasterMissionEntity> UserCompletedMissionEntity::MasterMission() const
{
    return MasterMissionModel::Get()->FindByMissionId(mi);
}

Row<UserCompletedMissionEntity> UserCompletedMissionModel::FindByMissionId(int missionId) const
{
    return FindWhere([=](const UserCompletedMissionEntity& mission) { return mission.MissionId() == missionId; });
}

void UserCompletedMissionModel::RemoveByMissionId(int missionId)
{
    const auto mission = FindByMissionId(missionId);
    // A mission that is not stored is no error: there is nothing to delete, so the save is skipped
    // too.
    if (!mission) return;
    Delete(mission);
    Save();
}
