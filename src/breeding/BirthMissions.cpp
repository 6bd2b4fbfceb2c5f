/*
 * Marks missions and achievements as done after births. Clear turns the hometown and colour of one
 * foal into a mission by counting on from the first of its kind, while CheckAchievement looks at
 * all foals in the history.
 */
#include "breeding/BirthMissions.h"

#include <set>

#include "data/GameUserAchievementModel.h"
#include "data/GameUserMissionModel.h"
#include "data/UserRacerPregnancyHistoryModel.h"

namespace {
constexpr std::size_t kPlaces = 8, kColors = 7;  // white does not count

// The missions have the same order as the places and the colours.
void ClearMission(MissionEnum first, int steps)
{
    GameUserMissionModel::Get()->ClearMission(static_cast<MissionEnum>(static_cast<int>(first) + steps));
}

void Achieve(AchievementEnum achievement) { GameUserAchievementModel::Get()->ClearAchievement(achievement); }
}

void BirthMissions::Clear(const UserRacerEntity& foal)
{
    // Hometown ids count from 1: id 3 clears the mission two after the first. An id of 0 or less
    // clears none.
    if (foal.HometownId() > 0) ClearMission(MissionEnum::MakeNameBirthplaceHokkaido, foal.HometownId() - 1);
    if (foal.BodyColorType() != ColorEnum::white)
        ClearMission(MissionEnum::MakeNameColorYellow, static_cast<int>(foal.BodyColorType()) - 1);
}

void BirthMissions::CheckAchievement(bool isLast)
{
    // Sets, so that foals with the same place or colour count once.
    std::set<HomeTownEnum> places;
    std::set<ColorEnum> colors;
    for (const auto& foal : UserRacerPregnancyHistoryModel::Get()->FindAllFoal()) {
        places.insert(foal->HomeTownType());
        colors.insert(foal->BodyColorType());
    }
    // White must go before the count, or six colours and white would pass for seven.
    colors.erase(ColorEnum::white);
    if (colors.size() == kColors) Achieve(AchievementEnum::MakeNameAllColor);
    if (isLast && places.size() == kPlaces) Achieve(AchievementEnum::MakeNameAllHomeTown);
}
