/*
 * Picks missions for display by joining the fixed mission table with two sources of player
 * progress. FindAllOf() splits a group by the table of completed missions, while the static
 * filters go by the status in GameUserMissionModel. The filters take any list, usually keep its
 * order, and can be applied to what FindAllOf() returns.
 */
#include "store/master/MasterMissionModel.h"

#include "data/GameUserMissionModel.h"
#include "data/UserCompletedMissionModel.h"
#include "framework/ExCollection.h"

using Missions = MasterMissionModel::Missions;

namespace {
// A mission without a progress row counts as None rather than as an error, so missions not yet
// begun can be filtered, too.
MissionStatusEnum StatusOf(const Row<MasterMissionEntity>& mission)
{
    const auto progress = GameUserMissionModel::Get()->FindById(mission->Id());
    return progress ? progress->MissionStatusType() : MissionStatusEnum::None;
}
}

Row<MasterMissionEntity> MasterMissionModel::FindThisWeekMission() const
{
    // Looks at neither progress table, so the mission is found even after it has been completed.
    return FindWhere([](const auto& mission) {
        return mission.Enable() && mission.MissionGroupType() == MissionGroupTypeEnum::ThisWeek;
    });
}

Missions MasterMissionModel::FindAllOf(MissionGroupTypeEnum group, bool isCompleted) const
{
    const auto completed = UserCompletedMissionModel::Get();
    const auto missions = FindAllWhere([&](const auto& mission) {
        // Having a row in the completed table is what counts, whatever the row holds. Comparing
        // with isCompleted lets one search serve both halves: a mission without a row is kept only
        // when isCompleted is false.
        return mission.Enable() && mission.MissionGroupType() == group &&
               static_cast<bool>(completed->FindByMissionId(mission.Id())) == isCompleted;
    });
    return ExCollection::OrderBy(missions, [](const auto& mission) { return mission->Id(); });
}

// Keeps exactly the status Cleared; a mission that has moved past it is no longer in this list.
Missions MasterMissionModel::GetClearedMission(const Missions& list)
{
    Missions cleared;
    std::ranges::copy_if(list, std::back_inserter(cleared),
                         [](const auto& mission) { return StatusOf(mission) == MissionStatusEnum::Cleared; });
    return cleared;
}

Missions MasterMissionModel::GetNotClearedMission(const Missions& list)
{
    Missions open;
    // Relies on the order of the enum: the statuses before Cleared, None among them, must have
    // smaller numbers. A status above Cleared passes neither this filter nor GetClearedMission().
    std::ranges::copy_if(list, std::back_inserter(open),
                         [](const auto& mission) { return StatusOf(mission) < MissionStatusEnum::Cleared; });
    return open;
}

// Puts cleared missions first and keeps the given order within both parts. If 1 is open, 2 is
// cleared and 3 is past cleared, the result is 2, 1, so it can be shorter than the list.
Missions MasterMissionModel::OrderByClearedAndNotClearedMission(const Missions& list)
{
    Missions ordered = GetClearedMission(list);
    std::ranges::copy(GetNotClearedMission(list), std::back_inserter(ordered));
    return ordered;
}
