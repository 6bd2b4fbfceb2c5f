#pragma once

#include "engine/DateTime.h"

// Universal times as seconds since 1970, and as clocks show them.
namespace ExDateTime {
double SecondsSinceEpoch();
double ToEpochSeconds(DateTime universal);    // whole ones
}
