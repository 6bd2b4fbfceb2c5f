/*
 * Holds an flock on the file "running" for as long as the object lives. The constructor first
 * makes the folder and its contents writable, since opening the file needs that; failing to get
 * the lock does not throw but leaves IsOurs() false.
 */
#include "engine/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <filesystem>
#include <system_error>

#include "engine/Files.h"

namespace fs = std::filesystem;

namespace {
// Files restored from a disc or a backup may be read-only.
void MakeWritable(const std::string& folder)
{
    std::error_code notOurs;
    const auto open = [&](const fs::path& path) {
        fs::permissions(path, fs::perms::owner_write, fs::perm_options::add, notOurs);
    };
    open(folder);
    for (fs::recursive_directory_iterator entry(folder, notOurs), end; entry != end; entry.increment(notOurs))
        if (!entry->is_symlink(notOurs)) open(entry->path());  // a link may lead outside the folder
}
}

FolderLock::FolderLock(const std::string& folder)
{
    Files::MakeFolder(folder);
    MakeWritable(folder);
    const std::string path = folder + "/running";
    // O_CLOEXEC keeps programs started by the game from inheriting the descriptor, which would
    // hold the lock after the game ends.
    _file = ::open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    if (_file < 0) throw std::system_error(errno, std::generic_category(), path);
    // LOCK_NB returns at once instead of waiting.
    _isOurs = ::flock(_file, LOCK_EX | LOCK_NB) == 0;
}

FolderLock::~FolderLock() { ::close(_file); }
