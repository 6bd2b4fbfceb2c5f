#include "framework/CacheManager.h"

#include <utility>

std::vector<void (*)()> CacheManager::forgetters;

void CacheManager::ClearAllCacheClass()
{
    for (const auto forget : std::exchange(forgetters, {})) forget();
}
