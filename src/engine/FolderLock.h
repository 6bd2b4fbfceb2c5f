#pragma once

#include <string>

// Keeps a folder for one running game. The system lets it go however that game ends.
class FolderLock {
public:
    // Makes the folder. Throws std::system_error when nothing can be written there.
    explicit FolderLock(const std::string& folder);
    ~FolderLock();
    FolderLock(const FolderLock&) = delete;
    FolderLock& operator=(const FolderLock&) = delete;

    bool IsOurs() const { return _isOurs; }  // else another one has it

private:
    int _file;
    bool _isOurs;
};
