/*
 * Appends each letter to one text file, and answers 507 when it would grow beyond 4 MiB or cannot
 * be written.
 */
#include "SupportDesk.h"

#include <filesystem>
#include <fstream>

namespace server {
HttpReply SupportDesk::Keep(const std::string& folder, const HttpRequest& letter)
{
    constexpr std::uintmax_t kMost = 4 * 1024 * 1024;
    const std::string path = folder + "/letters.txt";
    std::error_code none;
    const std::uintmax_t size = std::filesystem::exists(path, none) ? std::filesystem::file_size(path, none) : 0;
    if (size + letter.body.size() > kMost) return {.status = 507};

    std::ofstream file(path, std::ios::app);
    // Flushed before the check, so that a full disk shows in the reply.
    file << letter.body << '\n' << std::flush;
    if (file) return {.body = "{}"};
    return {.status = 507};
}
}
