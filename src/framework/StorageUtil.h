#pragma once

#include <cstdint>
#include <filesystem>

#include "engine/Files.h"

namespace StorageUtil {
// The free disk space for the game, in whole megabytes.
inline std::uint64_t AvailableStorageMB()
{
    constexpr std::uint64_t kMegabyte = 1 << 20;
    Files::MakeFolder(Files::TemporaryCachePath());
    return std::filesystem::space(Files::TemporaryCachePath()).available / kMegabyte;
}
}
