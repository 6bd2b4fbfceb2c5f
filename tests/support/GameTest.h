#pragma once

#include "framework/CacheManager.h"
#include "support/AppTest.h"

// Plays the whole game: with the player's tables and a server that says what the test tells it to.
struct GameTest : AppTest {
    ~GameTest() override { CacheManager::ClearAllCacheClass(); }
};
