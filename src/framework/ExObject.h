#pragma once

#include <cstdint>

#include "engine/Value.h"

// Reads a number from a Value: 12 and "12" are the same. Returns `otherwise` if it is no number.
namespace ExObject {
int ToInt(const Value& value, int otherwise);
std::int64_t ToLong(const Value& value, std::int64_t otherwise);
float ToFloat(const Value& value, float otherwise);
double ToDouble(const Value& value, double otherwise);
}
