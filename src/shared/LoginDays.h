#pragma once

// Which row of the presents is for a day of log-in without a break. The first week is counted with the player; then
// the same seven days, which name no number, come again and again.
namespace Rules {
constexpr int PresentOfDay(int daysInARow) { return daysInARow <= 7 ? daysInARow : 8 + (daysInARow - 1) % 7; }
}
