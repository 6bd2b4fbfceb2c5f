#include "engine/Files.h"

#include <fcntl.h>
#include <unistd.h>

#include <algorithm>
#include <cerrno>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <stdexcept>
#include <system_error>

namespace fs = std::filesystem;

namespace {
struct Folders { std::string persistent, temporary, assets; };

// Empty without a home folder: a fallback such as /tmp can be read by others, and is emptied from time to time.
std::string FolderOf(const char* variable, const char* underHome)
{
    constexpr const char* kOurs = "/slug-farm";
    if (const char* folder = std::getenv(variable); folder && *folder) return std::string(folder) + kOurs;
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
    if (folder.empty()) throw std::runtime_error("HOME is not set");
    return folder;
}

[[noreturn]] void Fail(const std::string& what) { throw std::system_error(errno, std::generic_category(), what); }

// Owns a file descriptor, so that an exception closes it.
class Descriptor {
public:
    Descriptor(const std::string& path, int flags) : _path(path), _number(::open(path.c_str(), flags | O_CLOEXEC, 0600))
    {
        if (_number < 0) Fail(path);
    }
    ~Descriptor() { ::close(_number); }
    Descriptor(const Descriptor&) = delete;
    Descriptor& operator=(const Descriptor&) = delete;

    void Write(std::string_view content) const
    {
        while (!content.empty()) {
            const ssize_t written = ::write(_number, content.data(), content.size());
            if (written < 0 && errno == EINTR) continue;
            if (written < 0) Fail(_path);
            content.remove_prefix(static_cast<std::size_t>(written));
        }
    }
    void Flush() const
    {
        if (::fsync(_number) != 0 && errno != EINVAL) Fail(_path);  // EINVAL: some network folders have no fsync
    }

private:
    std::string _path;
    int _number;
};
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
    for (const auto& entry : fs::directory_iterator(folder, error)) names.push_back(entry.path().filename());
    std::sort(names.begin(), names.end());
    return names;
}

void Files::MakeFolder(const std::string& path) { fs::create_directories(path); }

void Files::DeleteFolder(const std::string& path) { fs::remove_all(path); }

void Files::Write(const std::string& path, std::string_view content)
{
    const std::string next = path + ".new";
    try {
        const Descriptor file(next, O_WRONLY | O_CREAT | O_TRUNC);
        file.Write(content);
        file.Flush();
    } catch (...) {
        ::unlink(next.c_str());
        throw;
    }
    if (::rename(next.c_str(), path.c_str()) != 0) {
        const int why = errno;
        ::unlink(next.c_str());
        errno = why;
        Fail(path);
    }
    // The rename is safe on disk only once the folder is flushed, too.
    Descriptor(fs::path(path).parent_path().string(), O_RDONLY | O_DIRECTORY).Flush();
}

void Files::Append(const std::string& path, std::string_view content)
{
    Descriptor(path, O_WRONLY | O_CREAT | O_APPEND).Write(content);
}
