#pragma once

#include <string>
#include <string_view>
#include <vector>

// The folders of the running game, and whole files in them. Paths are joined as text: suffixes begin with "/".
class Files {
public:
    // Throw std::runtime_error when the player has no home folder.
    static const std::string& PersistentDataPath();  // what must outlive the game
    static const std::string& TemporaryCachePath();  // what may be lost
    static const std::string& AssetsPath();          // what comes with the game

    static void UseFolders(std::string persistent, std::string temporary, std::string assets);
    static void UseAssets(std::string folder);

    static bool Exists(const std::string& path);
    static std::string ReadText(const std::string& path);  // a missing file reads as empty
    static std::vector<std::string> List(const std::string& folder);  // names, in order
    static void MakeFolder(const std::string& path);       // with its parents
    static void DeleteFolder(const std::string& path);     // with all in it; a missing one is fine

    // The file is the old one or the new one, whatever happens in between. Throws std::system_error; the old one
    // stays then.
    static void Write(const std::string& path, std::string_view content);
    static void Append(const std::string& path, std::string_view content);
};
