#pragma once

#include "engine/DateTime.h"

// Universal times as seconds since 1970, and as clocks show them.
namespace ExDateTime {
double SecondsSinceEpoch();
double ToEpochSeconds(DateTime universal);    // whole ones
DateTime FromEpochSeconds(double seconds);    // on the device's clock
DateTime ToJST(DateTime universal);           // on the device's clock as it is set today: Japan's, for our players
}
