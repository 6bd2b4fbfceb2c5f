#pragma once

#include <string>

// Locks a folder for one running game. The system releases the lock even if that game crashes.
class FolderLock {
public:
    // Makes the folder. Throws std::system_error when nothing can be written there.
    explicit FolderLock(const std::string& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;

    bool IsOurs() const { return _isOurs; }  // false: another running game holds the lock

private:
    int _file;
    bool _isOurs;
};
