#pragma once

#include <cstdint>

#include "engine/Value.h"

// Numbers out of loose values: 12 and "12" are the same. What is no number gives `otherwise`.
namespace ExObject {
int ToInt(const Value& value, int otherwise);
std::int64_t ToLong(const Value& value, std::int64_t otherwise);
float ToFloat(const Value& value, float otherwise);
double ToDouble(const Value& value, double otherwise);
}
