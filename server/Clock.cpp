/*
 * Converts between moments and UTC text, and takes the current time from the system or, once
 * Follow() has named a file, from the number in it.
 */
#include "Clock.h"

#include <chrono>
#include <cstdio>
#include <ctime>
#include <fstream>

namespace server {
namespace {
std::string followed;  // a file; empty for the system's clock

std::string Write(Moment moment, const char* format)
{
    const std::time_t time = moment;
    std::tm parts;
    gmtime_r(&time, &parts);
    char text[40];
    return {text, std::strftime(text, sizeof text, format, &parts)};
}
}

void Clock::Follow(const std::string& file) { followed = file; }

Moment Clock::Now()
{
    Moment moment = 0;
    // The file is opened anew at each call, so a changed number counts at once. If it holds none,
    // the system's clock answers.
    if (!followed.empty() && std::ifstream(followed) >> moment) return moment;
    return std::chrono::system_clock::to_time_t(std::chrono::system_clock::now());
}

std::string Clock::Text(Moment moment) { return Write(moment, "%Y-%m-%d %H:%M:%S"); }

Moment Clock::Read(std::string_view text)
{
    std::tm parts{};
    if (std::sscanf(std::string(text).c_str(), "%d-%d-%d %d:%d:%d", &parts.tm_year, &parts.tm_mon, &parts.tm_mday,
                    &parts.tm_hour, &parts.tm_min, &parts.tm_sec) != 6)
        return 0;
    // tm counts years from 1900 and months from 0: 2026-12 becomes 126 and 11.
    parts.tm_year -= 1900;
    parts.tm_mon -= 1;
    return timegm(&parts);
}

std::string Clock::HttpDate(Moment moment) { return Write(moment, "%a, %d %b %Y %H:%M:%S GMT"); }

int Clock::LocalDay(Moment moment)
{
    const std::time_t time = moment;
    std::tm parts;
    localtime_r(&time, &parts);
    return Day(moment + parts.tm_gmtoff);
}
}
