/*
 * Turns UTC times into whole epoch seconds and into local time, taking the clock and the zone from
 * Time.
 */
#include "framework/ExDateTime.h"

#include <cmath>

#include "engine/Time.h"

double ExDateTime::SecondsSinceEpoch() { return ToEpochSeconds(Time::UtcNow()); }

double ExDateTime::ToEpochSeconds(DateTime universal) { return std::floor(universal.UnixSeconds()); }

DateTime ExDateTime::FromEpochSeconds(double seconds)
{
    return Time::ToLocal(DateTime::FromUnixMilliseconds(0).AddSeconds(seconds));
}

DateTime ExDateTime::ToJST(DateTime universal)
{
    // One reading serves both sides of the subtraction, so the difference is the zone's offset
    // alone.
    const DateTime now = Time::UtcNow();
    return universal.AddSeconds(SecondsBetween(now, Time::ToLocal(now)));
}
