#pragma once

#include <gtest/gtest.h>

#include <cstdlib>

#include "engine/Files.h"
#include "engine/Json.h"
#include "framework/CacheManager.h"

// Starts with an empty data folder.
struct StoreTest : testing::Test {
    StoreTest() { UseFolder(home); }
    ~StoreTest() override
    {
        CacheManager::ClearAllCacheClass();
        Files::DeleteFolder(home);
    }

    // Fills a table with these rows, as a reply of the server does.
    template <class Model>
    static void Have(const std::string& rows) { Model::Get()->UpdateAndAdd(*Json::Read(rows)); }

    // The ids of the rows, as "3 1 2".
    template <class Rows>
    static std::string Ids(const Rows& rows)
    {
        std::string ids;
        for (const auto& row : rows) ids += (ids.empty() ? "" : " ") + std::to_string(row->Id());
        return ids;
    }

    static void UseFolder(const std::string& folder)
    {
        Files::UseFolders(folder, folder + "/cache", Files::AssetsPath());
    }

    // A new one for each test, because the game reads the settings of a folder only once.
    std::string home = FreshFolder();

private:
    static std::string FreshFolder()
    {
        std::string pattern = testing::TempDir() + "store-XXXXXX";
        return ::mkdtemp(pattern.data());
    }
};
