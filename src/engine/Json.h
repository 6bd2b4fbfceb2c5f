#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "engine/Value.h"

namespace Json {
// Keeps the order of keys; a number without a point is whole. Text that is no JSON gives none.
std::optional<Value> Read(std::string_view text);

// Compact. A 32-bit number reads back as the same.
std::string Write(const Value& value);
std::string Write(const ValueMap& map);
}
