/*
 * Gives static access to the clocks that the current App keeps, and derives from them the device
 * time and a steady frame count.
 */
#include "engine/Time.h"

#include "engine/App.h"

double Time::Now() { return App::Current()._now; }
float Time::Delta() { return App::Current()._delta; }
double Time::RealSinceStart() { return App::Current()._real; }
std::int64_t Time::FrameCount() { return App::Current()._frame; }

std::int64_t Time::FrameOfPlay()
{
    constexpr double kPerSecond = 30;
    return static_cast<std::int64_t>((RealSinceStart() + kFrameSlack) * kPerSecond);
}

float Time::Scale() { return App::Current()._scale; }
void Time::SetScale(float scale) { App::Current()._scale = scale; }

DateTime Time::UtcNow() { return App::Current()._clock.start.AddSeconds(RealSinceStart()); }
// Only the start is stored, as UtcNow adds the real time since: setting 12:00:00 after ten seconds
// stores 11:59:50.
void Time::SetUtcNow(DateTime now) { App::Current()._clock.start = now.AddSeconds(-RealSinceStart()); }
DateTime Time::LocalNow() { return ToLocal(UtcNow()); }

DateTime Time::ToLocal(DateTime universal)
{
    return universal.AddSeconds(60.0 * App::Current()._clock.zoneMinutes(universal));
}
