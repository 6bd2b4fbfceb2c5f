#pragma once

#include <cstdint>
#include <string_view>

// Reads a number from a text. Returns `otherwise` if the text is no number.
namespace ExNumber {
int ToInt(std::string_view str, int otherwise);
std::int64_t ToLong(std::string_view str, std::int64_t otherwise);
std::uint8_t ToByte(std::string_view str, std::uint8_t otherwise);
float ToFloat(std::string_view str, float otherwise);  // "1,234.5" as well
double ToDouble(std::string_view str, double otherwise);

constexpr bool IsEven(int n) { return n % 2 == 0; }
constexpr bool IsOdd(int n) { return n % 2 != 0; }

// Wraps around: above `max` comes `min`, below `min` comes `max`.
constexpr int LoopRange(int n, int min, int max) { return n > max ? min : n < min ? max : n; }
}
