#pragma once

// Clear what the last race has fulfilled. A second call gives nothing twice.
namespace RaceMissions {
void CheckMission();
void CheckAchievement();
}
