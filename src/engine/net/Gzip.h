#pragma once

#include <cstddef>
#include <optional>
#include <string>
#include <string_view>

namespace Gzip {
// None when the data are damaged or cut off, or when they unpack to more than `limit` bytes.
std::optional<std::string> Unpack(std::string_view packed, std::size_t limit);
}
