/*
 * Asks the file system for the space available where the temporary cache lies, and rounds it down
 * to units of 2^20 bytes.
 */
#include "framework/StorageUtil.h"

#include <filesystem>

#include "engine/Files.h"

std::uint64_t StorageUtil::AvailableStorageMB()
{
    return std::filesystem::space(Files::TemporaryCachePath()).available / (1 << 20);
}
