#pragma once

#include "data/UserRacerEntity.h"

// What is counted when a foal is born: where foals come from, and their colours.
namespace BirthMissions {
void Clear(const UserRacerEntity& foal);
void CheckAchievement(bool isLast);  // of all foals so far; the last one of the year completes the places
}
