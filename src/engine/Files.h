#pragma once

#include <string>
#include <string_view>
#include <vector>

// The game's folders, and whole files in them. Folder paths have no trailing slash: append "/name".
class Files {
public:
    // The first two throw std::runtime_error when the player has no home folder.
    static const std::string& PersistentDataPath();  // saved data
    static const std::string& TemporaryCachePath();  // cached files, which may be deleted at any time
    static const std::string& AssetsPath();          // files that come with the game

    static void UseFolders(std::string persistent, std::string temporary, std::string assets);
    static void UseAssets(std::string folder);

    static bool Exists(const std::string& path);
    static std::string ReadText(const std::string& path);  // a missing file reads as empty
    static std::vector<std::string> List(const std::string& folder);  // names, sorted
    static void MakeFolder(const std::string& path);       // with its parents
    static void DeleteFolder(const std::string& path);     // with all in it; a missing one is fine

    // Replaces the file atomically: a crash or an error leaves the old or the new content. Throws std::system_error.
    static void Write(const std::string& path, std::string_view content);
    static void Append(const std::string& path, std::string_view content);
};
