#pragma once

#include <filesystem>
#include <string>

#include "engine/Files.h"

// A folder for a benchmark that brings its own files. Afterwards the game's folders are back in use.
struct OwnFolder {
    explicit OwnFolder(const std::string& name) : path(std::filesystem::temp_directory_path().string() + "/bench-" + name)
    {
        Files::DeleteFolder(path);
        Files::MakeFolder(path);
        Files::UseFolders(path, path, path);
    }
    ~OwnFolder()
    {
        Files::DeleteFolder(path);
        Files::UseFolders(_persistent, _temporary, assets);
    }

    const std::string path, assets = Files::AssetsPath();

private:
    const std::string _persistent = Files::PersistentDataPath(), _temporary = Files::TemporaryCachePath();
};
