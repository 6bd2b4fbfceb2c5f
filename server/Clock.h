#pragma once

#include <cstdint>
#include <string>
#include <string_view>

namespace server {
// Seconds since 1970, in UTC. All times in replies are UTC, too.
using Moment = std::int64_t;

namespace Clock {
constexpr Moment kDay = 86'400;

Moment Now();
void Follow(const std::string& file);  // for tests: Now() then reads the time from this file
std::string Text(Moment moment);     // 2026-12-22 18:50:59
Moment Read(std::string_view text);  // of such a text; 0 for an empty one
std::string HttpDate(Moment moment);

int LocalDay(Moment moment);  // the date in local time, as a number of days
constexpr int Day(Moment moment) { return static_cast<int>(moment / kDay); }
constexpr int Week(Moment moment) { return (Day(moment) + 3) / 7; }  // they begin on Mondays
constexpr Moment WeekStart(int week) { return (Moment{week} * 7 - 3) * kDay; }
}
}
