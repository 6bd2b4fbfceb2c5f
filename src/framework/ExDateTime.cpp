#include "framework/ExDateTime.h"

#include <cmath>

#include "engine/Time.h"

double ExDateTime::SecondsSinceEpoch() { return ToEpochSeconds(Time::UtcNow()); }

double ExDateTime::ToEpochSeconds(DateTime universal) { return std::floor(universal.UnixSeconds()); }
