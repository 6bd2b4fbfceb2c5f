#pragma once

#include <functional>

#include "engine/device/GameServices.h"
#include "framework/AchievementEnums.h"
#include "store/BaseModel.h"

// An achievement of the platform's game services that the player has earned.
class GameUserAchievementEntity : public BaseEntity {
public:
    const std::string& AchievementId() const { return achievementId; }  // by which the platform knows it
    AchievementStatusEnum StatusType() const { return status; }

private:
    FIELD(std::string, achievementId);
    FIELD(AchievementStatusEnum, status);
};

// Remembers what was earned until the platform has heard of it.
class GameUserAchievementModel : public BaseModel<GameUserAchievementEntity, GameUserAchievementModel> {
public:
    void ClearAchievement(AchievementEnum achievement);  // it is earned: the platform is told, until it has heard

    // How that is done. The answer may come late, or never.
    using Done = std::function<void(bool hasSucceeded)>;
    inline static std::function<void(const std::string& achievementId, Done done)> ReportAchievement;

    // Takes over what the platform knows, once it has told.
    void Initialize();
    void InitializeAchievement(const std::vector<GameServices::Achievement>& achievements);

private:
    void UpdateStatus();
};
