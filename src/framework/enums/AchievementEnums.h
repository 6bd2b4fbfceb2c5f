#pragma once

#include <string>
#include <string_view>

enum class AchievementEnum {
    None,
    ExtendColossalGrassland,
    ExtendColossalStable,
    UseDrug,
    MakeNameAllHomeTown,
    MakeNameAllColor,
    RequestAllJockeyRide,
    Rest1MonthHundredTimes,
    Rest2MonthsHundredTimes,
    TakeHotSpringHundredTimes,
    TrainingThousandTimes,
    WinRaceByNoviceThousandTimes,
    Win1TrillionGold,
};

// Pending: earned, but not yet reported to the game services.
enum class AchievementStatusEnum { None, Pending, Cleared };

// The ids by which the game services know the achievements.
namespace ExAchievementEnum {
std::string GetId(AchievementEnum achievement);
AchievementEnum GetType(std::string_view id);
}
