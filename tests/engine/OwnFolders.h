/*
 * Points the three engine folders at one fresh folder for as long as the object lives, then puts
 * the old paths back and deletes it.
 */
#pragma once

#include <gtest/gtest.h>
#include <unistd.h>

#include "engine/Files.h"

// Folders that a test has for itself, empty at first.
struct OwnFolders {
    OwnFolders()
    {
        Files::MakeFolder(path);
        Files::UseFolders(path, path, path);
    }
    ~OwnFolders()
    {
        Files::UseFolders(_before[0], _before[1], _before[2]);
        Files::DeleteFolder(path);
    }

    // The process id keeps test programs that run side by side apart.
    const std::string path = testing::TempDir() + "engine-" + std::to_string(::getpid());

private:
    // Members are set before the constructor body runs, so these are still the old paths.
    const std::string _before[3]{Files::PersistentDataPath(), Files::TemporaryCachePath(), Files::AssetsPath()};
};
