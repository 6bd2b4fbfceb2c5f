#pragma once

#include <string>
#include <string_view>

// Replaces the file atomically: a crash or an error leaves the old or the new content. Only its owner can read the new
// file. Throws std::system_error, as all functions here do.
void ReplaceFile(const std::string& path, std::string_view content);

// An open file or folder, which is closed at the end of the scope.
class Descriptor {
public:
    Descriptor(const std::string& path, int flags);  // those of open(2); a new file gets the mode 0600
    ~Descriptor();
    Descriptor(const Descriptor&) = delete;
    Descriptor& operator=(const Descriptor&) = delete;
    operator int() const { return _number; }

    void Write(std::string_view content) const;
    void Flush() const;  // to the disk

private:
    std::string _path;
    int _number;
};
