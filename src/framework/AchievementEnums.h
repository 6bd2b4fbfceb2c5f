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

// Earned and not yet reported to the game services, or reported.
enum class AchievementStatusEnum { None, Pending, Cleared };

// The game services know an achievement by an id of their own.
namespace ExAchievementEnum {
std::string GetId(AchievementEnum achievement);
AchievementEnum GetType(std::string_view id);
}
