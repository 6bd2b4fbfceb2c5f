#pragma once

#include <filesystem>
#include <string>

#include "engine/Files.h"

// An empty data folder for a benchmark. The destructor switches back to the usual folders.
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
