#pragma once

#include <string>

// Small questions about a race, and the texts of its finish.
namespace RaceUtils {
std::string RunningtimeText(float runningTime);  // 95432 ms are "01:35:43"
std::string CalculateMargin(float margin);       // metres, as the announcer says them
int GetGateFrameNumber(int gateNumber);          // of eight: later gates share one
}
