#pragma once

#include <cstdint>

namespace StorageUtil {
std::uint64_t AvailableStorageMB();
}
