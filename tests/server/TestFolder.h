#pragma once

#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <string>

namespace server {
// A temporary data folder, deleted at the end of the test.
struct TestFolder {
    explicit TestFolder(const std::string& settings = "")
    {
        std::string pattern = std::filesystem::temp_directory_path() / "game-server-XXXXXX";
        path = ::mkdtemp(pattern.data());
        std::ofstream(path + "/settings") << settings;
    }
    ~TestFolder() { std::filesystem::remove_all(path); }
    TestFolder(const TestFolder&) = delete;

    std::string path;
};
}
