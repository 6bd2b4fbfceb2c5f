#pragma once

#include <cstdint>
#include <string>
#include <string_view>

// Seconds since 1970, universal time, as are all times that the game is told.
using Moment = std::int64_t;

namespace Clock {
constexpr Moment kDay = 86'400;

Moment Now();
void Follow(const std::string& file);  // which holds the moment of a test, whose years pass in minutes
std::string Text(Moment moment);     // 2026-12-22 18:50:59
Moment Read(std::string_view text);  // of such a text; 0 for an empty one
std::string HttpDate(Moment moment);

int LocalDay(Moment moment);  // as the player's own clock turns
constexpr int Day(Moment moment) { return static_cast<int>(moment / kDay); }
constexpr int Week(Moment moment) { return (Day(moment) + 3) / 7; }  // they begin on Mondays
constexpr Moment WeekStart(int week) { return (Moment{week} * 7 - 3) * kDay; }
}
