#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/Files.h"
#include "framework/CacheManager.h"

// A phone on which the game was never played.
struct StoreTest : testing::Test {
    StoreTest() { UseFolder(home); }
    ~StoreTest() override
    {
        CacheManager::ClearAllCacheClass();
        Files::DeleteFolder(home);
    }

    static void UseFolder(const std::string& folder) { Files::UseFolders(folder, folder + "/cache", Files::AssetsPath()); }

    // Never the same twice: the game reads the settings of a folder only once.
    std::string home = testing::TempDir() + "store-" + std::to_string(::getpid()) + "-" + std::to_string(++phones);

private:
    inline static int phones = 0;
};
