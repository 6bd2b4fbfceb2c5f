#pragma once

#include <cstdint>
#include <string_view>

// Numbers out of texts that may hold none: then it is `otherwise`.
namespace ExNumber {
int ToInt(std::string_view str, int otherwise);
std::int64_t ToLong(std::string_view str, std::int64_t otherwise);
std::uint8_t ToByte(std::string_view str, std::uint8_t otherwise);
float ToFloat(std::string_view str, float otherwise);  // "1,234.5" as well
double ToDouble(std::string_view str, double otherwise);

constexpr bool IsEven(int n) { return n % 2 == 0; }
constexpr bool IsOdd(int n) { return n % 2 != 0; }

// Who leaves the range at one end comes back at the other.
constexpr int LoopRange(int n, int min, int max) { return n > max ? min : n < min ? max : n; }
}
