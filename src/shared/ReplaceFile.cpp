/*
 * Writes the content to a second file, flushes it and renames it over the old one. Descriptor
 * closes what it opened, also when an exception passes, and turns failures to open, write or flush
 * into exceptions.
 */
#include "shared/ReplaceFile.h"

#include <fcntl.h>
#include <unistd.h>

#include <cerrno>
#include <filesystem>
#include <system_error>

namespace {
[[noreturn]] void Fail(const std::string& what) { throw std::system_error(errno, std::generic_category(), what); }

void WriteNew(const std::string& path, std::string_view content)
{
    ::unlink(path.c_str());  // a crash may have left one, with other rights
    // O_EXCL refuses an existing file, whose rights would otherwise stay instead of 0600.
    const Descriptor file(path, O_WRONLY | O_CREAT | O_EXCL);
    file.Write(content);
    // Must come before the rename, or a crash could leave the final name with incomplete content.
    file.Flush();
}
}

void ReplaceFile(const std::string& path, std::string_view content)
{
    // In the same folder, since rename cannot move a file to another file system.
    const std::string next = path + ".new";
    try {
        WriteNew(next, content);
        if (::rename(next.c_str(), path.c_str()) != 0) Fail(path);
    } catch (...) {
        ::unlink(next.c_str());
        throw;
    }
    // The rename is safe on disk only once the folder is flushed, too.
    Descriptor(std::filesystem::path(path).parent_path().string(), O_RDONLY | O_DIRECTORY).Flush();
}

Descriptor::Descriptor(const std::string& path, int flags)
    : _path(path), _number(::open(path.c_str(), flags | O_CLOEXEC, 0600))
{
    if (_number < 0) Fail(path);
}

Descriptor::~Descriptor() { ::close(_number); }

void Descriptor::Write(std::string_view content) const
{
    while (!content.empty()) {
        const ssize_t written = ::write(_number, content.data(), content.size());
        if (written < 0 && errno == EINTR) continue;
        if (written < 0) Fail(_path);
        // A single write may take only part of the content; the loop goes on with the rest.
        content.remove_prefix(static_cast<std::size_t>(written));
    }
}

void Descriptor::Flush() const
{
    if (::fsync(_number) != 0 && errno != EINVAL) Fail(_path);  // EINVAL: some network folders have no fsync
}
