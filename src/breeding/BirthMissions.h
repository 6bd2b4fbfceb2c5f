#pragma once

#include "data/UserRacerEntity.h"

// Missions and achievements for newborn foals: for their hometowns and their colours.
namespace BirthMissions {
void Clear(const UserRacerEntity& foal);
void CheckAchievement(bool isLast);  // of all foals so far; all places count only with the year's last foal
}
