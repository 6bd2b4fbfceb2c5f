/*
 * Keeps one progress row per master mission, each written through UpdateOnlyMissionStatus.
 * Initalize opens missions, and ClearMission later moves them to Cleared. ClearMission ignores a
 * mission without a row, so Initalize has to run first.
 */
#include "data/GameUserMissionModel.h"

#include "data/UserCompletedMissionModel.h"
#include "store/master/MasterMissionModel.h"

template std::shared_ptr<GameUserMissionModel> CacheManager::GetClass();

namespace {
ValueMap RowOf(int missionId, MissionStatusEnum status)
{
    return {{"id", missionId}, {"missionStatus", static_cast<int>(status)}};
}
}

Row<MasterMissionEntity> GameUserMissionEntity::MasterMission() const
{
    return MasterMissionModel::Get()->FindByMissionId(id);
}

void GameUserMissionModel::Initalize()
{
    for (const auto& mission : MasterMissionModel::Get()->FindAll()) {
        const auto known = FindById(mission->Id());
        // Rows at Cleared or beyond stay as they are, so calling this again takes no progress
        // back.
        if (!known || known->MissionStatusType() < MissionStatusEnum::Cleared)
            UpdateOnlyMissionStatus(mission->Id(), MissionStatusEnum::Opened);
    }
    // One save after the loop covers all missions, which is why the loop uses the variant that
    // does not save.
    Save();
}

void GameUserMissionModel::ClearMission(MissionEnum mission)
{
    const int missionId = static_cast<int>(mission);
    const auto known = FindById(missionId);
    const auto completed = UserCompletedMissionModel::Get()->FindByMissionId(missionId);
    if (!known || known->MissionStatusType() >= MissionStatusEnum::Cleared) return;
    // A received reward ends the mission even if the row here still says Opened.
    if (completed && completed->IsRewardReceived()) return;
    UpdateMissionStatus(missionId, MissionStatusEnum::Cleared);
}

void GameUserMissionModel::UpdateMissionStatus(int missionId, MissionStatusEnum status)
{
    UpdateOnlyMissionStatus(missionId, status);
    TrySave();
}

void GameUserMissionModel::UpdateOnlyMissionStatus(int missionId, MissionStatusEnum status)
{
    UpdateAndAdd(RowOf(missionId, status));
}

Row<GameUserMissionEntity> GameUserMissionModel::FindThisWeekRace() const
{
    const auto missions = MasterMissionModel::Get()->FindAllThisWeekMission(false);
    // Null also when there is no such mission this week.
    return missions.empty() ? nullptr : FindById(missions.front()->Id());
}
