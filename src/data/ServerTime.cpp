/*
 * Keeps server time as one fixed starting point plus the running time of the game; Initialize must
 * set that point before UtcNow or Now means anything.
 */
#include "data/ServerTime.h"

#include "engine/Time.h"
#include "store/StoredRow.h"

void ServerTime::Initialize(const std::string& timeStamp)
{
    const auto time = DateTime::Parse(timeStamp);
    if (!time) throw ValueError(ValueError::Kind::Format, "Date");
    // A reply of 12:00:30 that comes 30 seconds after the start stores 12:00:00; 15 seconds later
    // UtcNow gives 12:00:45.
    App::Current().service<ServerTime>()._atStart = time->AddSeconds(-Time::RealSinceStart());
}

DateTime ServerTime::UtcNow()
{
    return App::Current().service<ServerTime>()._atStart.AddSeconds(Time::RealSinceStart());
}

DateTime ServerTime::Now() { return Time::ToLocal(UtcNow()); }
