#include "data/GameUserAchievementModel.h"

namespace {
ValueMap RowOf(AchievementEnum achievement, const std::string& achievementId, AchievementStatusEnum status)
{
    return {{"id", static_cast<int>(achievement)}, {"achievementId", achievementId}, {"status", static_cast<int>(status)}};
}
}

void GameUserAchievementModel::ClearAchievement(AchievementEnum achievement)
{
    const std::string achievementId = ExAchievementEnum::GetId(achievement);
    const auto known = FindWhere([&](const auto& row) { return row.AchievementId() == achievementId; });
    if (known && known->StatusType() != AchievementStatusEnum::None) return;
    UpdateAndSave(RowOf(achievement, achievementId, AchievementStatusEnum::Pending));
}

void GameUserAchievementModel::UpdateStatus()
{
    if (!ReportAchievement) return;
    for (const auto& earned : FindAllWhere([](const auto& row) { return row.StatusType() == AchievementStatusEnum::Pending; }))
        ReportAchievement(earned->AchievementId(), [earned](bool hasSucceeded) {
            // The title may have emptied the table meanwhile, and not filled it again: then we ask another time.
            const auto table = Get();
            if (!hasSucceeded || table->FindById(earned->Id()) != earned) return;
            table->UpdateAndSave(ValueMap{{"id", earned->Id()}, {"status", static_cast<int>(AchievementStatusEnum::Cleared)}});
        });
}

void GameUserAchievementModel::Initialize()
{
    GameServices::Get().LoadAchievements([](const auto& achievements) { Get()->InitializeAchievement(achievements); });
}

void GameUserAchievementModel::InitializeAchievement(const std::vector<GameServices::Achievement>& achievements)
{
    for (const auto& [id, isCompleted] : achievements)
        if (isCompleted) UpdateAndAdd(RowOf(ExAchievementEnum::GetType(id), id, AchievementStatusEnum::Cleared));
    Save(true);
}
