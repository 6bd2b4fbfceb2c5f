#include "framework/CacheManager.h"

#include <cstdlib>
#include <utility>
#include <vector>

namespace {
std::vector<void (*)()> forgetters;
}

void CacheManager::Remember(void (*forget)())
{
    // Clear before the static objects that views and tables use are destroyed.
    [[maybe_unused]] static const int atExit = std::atexit(ClearAllCacheClass);
    forgetters.push_back(forget);
}

void CacheManager::ClearAllCacheClass()
{
    for (const auto forget : std::exchange(forgetters, {})) forget();
}
