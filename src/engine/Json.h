#pragma once

#include <optional>
#include <string>
#include <string_view>

#include "engine/Value.h"

namespace Json {
// Keeps the order of keys. Numbers without a decimal point become std::int64_t. Returns nullopt for invalid JSON.
std::optional<Value> Read(std::string_view text);

// Without whitespace. Each float is read back as the same float.
std::string Write(const Value& value);
std::string Write(const ValueMap& map);
}
