#pragma once

#include <cstddef>
#include <optional>
#include <string>
#include <string_view>

namespace Gzip {
// Returns nullopt if the data are damaged or incomplete, or unpack to more than `limit` bytes.
std::optional<std::string> Unpack(std::string_view packed, std::size_t limit);
}
