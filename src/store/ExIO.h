#pragma once

#include <stdexcept>
#include <string>
#include <string_view>

// Thrown when a file is damaged, or when a required one is missing.
struct ReadFailure : std::runtime_error {
    using std::runtime_error::runtime_error;
};

// Whole files by folder and name. A write makes its folder, and throws std::system_error when it fails; the old file
// stays then.
namespace ExIO {
void WriteAllText(const std::string& folderPath, const std::string& fileName, std::string_view content);
void WriteAllBytes(const std::string& folderPath, const std::string& fileName, std::string_view bytes);
std::string ReadAllText(const std::string& folderPath, const std::string& fileName);   // of a missing file: empty
std::string ReadAllBytes(const std::string& folderPath, const std::string& fileName);  // the same
void DeleteFilesAndFoldersRecursively(const std::string& folderPath);                  // a missing folder is fine

// A record file holds a single text between its marks.
void WriteRecordFile(const std::string& folderPath, const std::string& fileName, std::string_view content);
// Returns an empty text when the file is missing. Throws ReadFailure when it is damaged.
std::string ReadRecordFile(const std::string& folderPath, const std::string& fileName);
}
