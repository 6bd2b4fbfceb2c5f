#pragma once

// What the race just run fulfils. Asked again, nothing is given twice.
namespace RaceMissions {
void CheckMission();
void CheckAchievement();
}
