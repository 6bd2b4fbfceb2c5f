#pragma once

#include <functional>

#include "engine/device/GameServices.h"
#include "framework/enums/AchievementEnums.h"
#include "store/BaseModel.h"

// An achievement of the platform's game services that the player has earned.
class GameUserAchievementEntity : public BaseEntity {
public:
    const std::string& AchievementId() const { return achievementId; }  // the platform's id
    AchievementStatusEnum StatusType() const { return status; }

private:
    FIELD(std::string, achievementId);
    FIELD(AchievementStatusEnum, status);
};

// Stores earned achievements, and reports each until the platform confirms it.
class GameUserAchievementModel : public BaseModel<GameUserAchievementEntity, GameUserAchievementModel> {
public:
    void ClearAchievement(AchievementEnum achievement);  // call when it is earned

    // Reports to the platform. `done` may be called late, or never.
    using Done = std::function<void(bool hasSucceeded)>;
    inline static std::function<void(const std::string& achievementId, Done done)> ReportAchievement;

    // Asks the platform for the achievements that it knows, and stores them when it answers.
    void Initialize();
    void InitializeAchievement(const std::vector<GameServices::Achievement>& achievements);

private:
    void UpdateStatus();
};
