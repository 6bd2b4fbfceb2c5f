#pragma once

#include "framework/CacheManager.h"
#include "support/AppTest.h"

// With the player's tables, but without the services and screens of the game.
struct PlayerTest : AppTest {
    ~PlayerTest() override { CacheManager::ClearAllCacheClass(); }
};
