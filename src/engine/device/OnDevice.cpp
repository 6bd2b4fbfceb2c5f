/*
 * Appends a call to the record, dropping the oldest beyond 200.
 */
#include "engine/device/OnDevice.h"

void DeviceCalls::Keep(std::string call)
{
    constexpr std::size_t kMost = 200;
    all.push_back(std::move(call));
    if (all.size() > kMost) all.pop_front();
}
