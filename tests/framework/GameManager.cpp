/*
 * Checks that cached tables live as long as some game manager does, through duplicates and scene
 * changes.
 */
#include "framework/GameManager.h"

#include "framework/CacheManager.h"
#include "support/PlayerTest.h"

struct GameManagerTest : PlayerTest {};

TEST_F(GameManagerTest, OnlyDestroyingTheLastOneClearsTheTables)
{
    struct Table { int rows = 0; };
    const auto services = Object::Make("services");
    Object::Make("first", services)->Add<GameManager>();
    CacheManager::GetClass<Table>()->rows = 3;

    // Adding a duplicate beside a living manager must leave the tables alone.
    Object::Make("second", services)->Add<GameManager>();
    EXPECT_EQ(CacheManager::GetClass<Table>()->rows, 3);
    app.stage().Load("World_Kuji_Scene");
    Play(0.1);
    EXPECT_EQ(CacheManager::GetClass<Table>()->rows, 3);
    services->DestroyNow();
    // The old table is gone, so this is a fresh one with its default of 0.
    EXPECT_EQ(CacheManager::GetClass<Table>()->rows, 0);
}
