/*
 * Chooses the game's folders and does the file work in them. The three paths are one shared set,
 * built on first use; UseFolders and UseAssets overwrite it in place, so references returned
 * earlier show the new paths. A file that cannot be opened reads as empty, while failing to make
 * or delete a folder throws.
 */
#include "engine/Files.h"

#include <fcntl.h>

#include <algorithm>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <stdexcept>
#include <system_error>

#include "shared/ReplaceFile.h"

namespace fs = std::filesystem;

namespace {
struct Folders { std::string persistent, temporary, assets; };

// Empty without a home folder: a fallback such as /tmp can be read by others, and is emptied from time to time.
std::string FolderOf(const char* variable, const char* underHome)
{
    constexpr const char* kOurs = "/slug-farm";
    const char* folder = std::getenv(variable);
    // A relative path counts as unset: the farm would be saved wherever the game is started, such as in its repository.
    if (folder && *folder == '/') return std::string(folder) + kOurs;
    // With HOME=/h and no XDG_DATA_HOME, saved data goes to /h/.local/share/slug-farm.
    const char* home = std::getenv("HOME");
    return home && *home ? std::string(home) + underHome + kOurs : "";
}

Folders& TheFolders()
{
    static Folders folders{FolderOf("XDG_DATA_HOME", "/.local/share"), FolderOf("XDG_CACHE_HOME", "/.cache"), ASSETS};
    return folders;
}

const std::string& Known(const std::string& folder)
{
    // Checked when a path is asked for, not when the set is built: without HOME, assets still work
    // and UseFolders can still supply the paths.
    if (folder.empty()) throw std::runtime_error("HOME is not set");
    return folder;
}
}

const std::string& Files::PersistentDataPath() { return Known(TheFolders().persistent); }
const std::string& Files::TemporaryCachePath() { return Known(TheFolders().temporary); }
const std::string& Files::AssetsPath() { return TheFolders().assets; }

void Files::UseFolders(std::string persistent, std::string temporary, std::string assets)
{
    TheFolders() = {std::move(persistent), std::move(temporary), std::move(assets)};
}

void Files::UseAssets(std::string folder) { TheFolders().assets = std::move(folder); }

bool Files::Exists(const std::string& path)
{
    // With an error code, a failed lookup counts as false instead of throwing.
    std::error_code ignored;
    return fs::exists(path, ignored);
}

std::string Files::ReadText(const std::string& path)
{
    std::ifstream file(path, std::ios::binary);
    std::ostringstream text;
    if (file) text << file.rdbuf();
    return std::move(text).str();
}

std::vector<std::string> Files::List(const std::string& folder)
{
    std::vector<std::string> names;
    std::error_code error;
    // A folder that cannot be opened yields no entries, hence an empty list. The system gives
    // names in no particular order, so they are sorted below.
    for (const auto& entry : fs::directory_iterator(folder, error)) names.push_back(entry.path().filename());
    std::sort(names.begin(), names.end());
    return names;
}

void Files::MakeFolder(const std::string& path) { fs::create_directories(path); }

void Files::DeleteFolder(const std::string& path) { fs::remove_all(path); }

void Files::Write(const std::string& path, std::string_view content) { ReplaceFile(path, content); }

void Files::Append(const std::string& path, std::string_view content)
{
    // O_APPEND makes the system place the data at the current end of the file; O_CREAT makes a
    // missing file.
    Descriptor(path, O_WRONLY | O_CREAT | O_APPEND).Write(content);
}
