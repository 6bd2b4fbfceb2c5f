#include "engine/FolderLock.h"

#include <fcntl.h>
#include <sys/file.h>
#include <unistd.h>

#include <cerrno>
#include <system_error>

#include "engine/Files.h"

FolderLock::FolderLock(const std::string& folder)
{
    Files::MakeFolder(folder);
    const std::string path = folder + "/running";
    _file = ::open(path.c_str(), O_RDWR | O_CREAT | O_CLOEXEC, 0600);
    if (_file < 0) throw std::system_error(errno, std::generic_category(), path);
    _isOurs = ::flock(_file, LOCK_EX | LOCK_NB) == 0;
}

FolderLock::~FolderLock() { ::close(_file); }
