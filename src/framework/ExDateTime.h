#pragma once

#include "engine/DateTime.h"

// Converts UTC to seconds since 1970 and to local time.
namespace ExDateTime {
double SecondsSinceEpoch();
double ToEpochSeconds(DateTime universal);    // rounded down to whole seconds
DateTime FromEpochSeconds(double seconds);    // local time
DateTime ToJST(DateTime universal);           // local time, by today's offset: JST only on a device set to Japan
}
