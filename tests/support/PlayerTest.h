#pragma once

#include "engine/Json.h"
#include "framework/CacheManager.h"
#include "support/AppTest.h"

// With the player's tables, but without the services and screens of the game.
struct PlayerTest : AppTest {
    ~PlayerTest() override { CacheManager::ClearAllCacheClass(); }

    // The server has sent these rows.
    template <class Model>
    static void Have(const std::string& rows) { Model::Get()->UpdateAndAdd(*Json::Read(rows)); }
};
