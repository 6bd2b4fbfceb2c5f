/*
 * Fetches the day's news from the server and then opens the mission of the week. Players in the
 * tutorial skip the call but still get the mission.
 */
#include "home/DailyNews.h"

#include "data/GameUserMissionModel.h"
#include "data/UserCompletedMissionModel.h"
#include "data/UserModel.h"
#include "data/UserWeeklyMissionModel.h"
#include "net/HttpClient.h"
#include "store/master/MasterMissionModel.h"
#include "ways/WorldLevelManager.h"

namespace {
void OpenThisWeeksMission()
{
    const auto week = UserWeeklyMissionModel::Get()->First();
    const auto mission = MasterMissionModel::Get()->FindThisWeekMission();
    // Opens the mission only for a player whose last login was in an earlier week, and only if
    // this week has one.
    if (!week || !week->IsLastLoginLastWeek() || !mission) return;
    GameUserMissionModel::Get()->UpdateMissionStatus(mission->Id(), MissionStatusEnum::Opened);
    UserCompletedMissionModel::Get()->RemoveByMissionId(mission->Id());
}

Routine FetchNews()
{
    const auto owner = UserModel::Player();
    if (!owner) co_return;
    if (!owner->IsGameStateTutorial()) {
        const auto news = co_await HttpClient::GetDailyInfoApi();
        // After a failed call the missions stay as they are.
        if (!news) co_return;
    }
    OpenThisWeeksMission();
}
}

void DailyNews::Fetch() { WorldLevelManager::Instance()->Start(FetchNews()); }
