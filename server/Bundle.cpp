/*
 * Joins a folder's files into one string and derives a version number from their times. After a
 * header line, each file is its relative path, a tab, its size, a newline and the raw content.
 * Nothing separates the files, so a reader must go by the size: "a.txt\t2\nhi".
 */
#include "Bundle.h"

#include <algorithm>
#include <chrono>
#include <filesystem>
#include <fstream>
#include <iterator>
#include <vector>

namespace server {
namespace fs = std::filesystem;

std::string Bundle::Pack(const std::string& folder)
{
    std::string bundle = "slug-farm bundle 1 " + fs::path(folder).filename().string() + "\n";
    std::vector<fs::path> files;
    if (fs::is_directory(folder))
        for (const auto& entry : fs::recursive_directory_iterator(folder))
            if (entry.is_regular_file()) files.push_back(entry.path());
    // Directory iteration has no fixed order. Sorting gives the same bundle for the same files.
    std::ranges::sort(files);
    for (const fs::path& path : files) {
        std::ifstream file(path, std::ios::binary);
        const std::string content(std::istreambuf_iterator<char>(file), {});
        bundle += fs::relative(path, folder).generic_string() + '\t' + std::to_string(content.size()) + '\n' + content;
    }
    // The game takes anything this short for a failure.
    constexpr std::size_t kShortest = 64;
    // Pads with newlines at the end, and leaves longer bundles unchanged.
    bundle.resize(std::max(bundle.size(), kShortest), '\n');
    return bundle;
}

// Minutes since 1970 at which the newest file was written.
int Bundle::Version(const std::string& folder)
{
    fs::file_time_type newest{};
    for (const auto& entry : fs::recursive_directory_iterator(folder))
        newest = std::max(newest, entry.last_write_time());
    const auto time = std::chrono::file_clock::to_sys(newest).time_since_epoch();
    return static_cast<int>(std::chrono::duration_cast<std::chrono::minutes>(time).count());
}
}
