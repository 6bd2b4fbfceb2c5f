/*
 * Takes an achievement from earned to confirmed. It is stored as Pending, reported, and marked
 * Cleared once the platform accepts it, while those that the platform already lists as completed
 * are stored as Cleared directly. The number of the AchievementEnum is the row id, so both paths
 * write to the same row.
 */
#include "data/GameUserAchievementModel.h"

namespace {
using enum AchievementStatusEnum;

ValueMap RowOf(int id, const std::string& achievementId, AchievementStatusEnum status)
{
    return {{"id", id}, {"achievementId", achievementId}, {"status", static_cast<int>(status)}};
}
}

void GameUserAchievementModel::ClearAchievement(AchievementEnum achievement)
{
    const std::string achievementId = ExAchievementEnum::GetId(achievement);
    const auto known = FindWhere([&](const auto& row) { return row.AchievementId() == achievementId; });
    // Earning it again must not turn a Cleared row back into Pending. The call still reports
    // whatever is pending, so it also serves as a retry.
    if (!known || known->StatusType() == None) {
        UpdateAndAdd(RowOf(static_cast<int>(achievement), achievementId, Pending));
        TrySave();
    }
    UpdateStatus();
}

// Reports the achievements that the platform has not confirmed yet.
void GameUserAchievementModel::UpdateStatus()
{
    // Without a reporter the rows simply stay pending until a later call.
    if (!ReportAchievement) return;
    for (const auto& earned : FindAllWhere([](const auto& row) { return row.StatusType() == Pending; }))
        ReportAchievement(earned->AchievementId(), [earned](bool hasSucceeded) {
            // If the title has cleared the table meanwhile, the achievement stays pending and is reported again later.
            if (!hasSucceeded || Get()->FindById(earned->Id()) != earned) return;
            Get()->UpdateAndSave(RowOf(earned->Id(), earned->AchievementId(), Cleared));
        });
}

void GameUserAchievementModel::Initialize()
{
    GameServices::Get().LoadAchievements([](const auto& achievements) { Get()->InitializeAchievement(achievements); });
}

void GameUserAchievementModel::InitializeAchievement(const std::vector<GameServices::Achievement>& achievements)
{
    // Incomplete ones are skipped, so an achievement that is still pending here keeps its status
    // and will be reported.
    for (const auto& [id, isCompleted] : achievements)
        if (isCompleted) UpdateAndAdd(RowOf(static_cast<int>(ExAchievementEnum::GetType(id)), id, Cleared));
    Save();
}
