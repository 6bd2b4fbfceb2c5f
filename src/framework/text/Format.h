#pragma once

#include <cstdint>
#include <initializer_list>
#include <span>
#include <string>
#include <string_view>

// A text or a whole number to be filled in.
class FormatArgument {
public:
    FormatArgument(std::string text) : text(std::move(text)) {}
    FormatArgument(const char* text) : text(text) {}
    FormatArgument(int number) : text(std::to_string(number)) {}
    FormatArgument(std::int64_t number) : text(std::to_string(number)) {}

    std::string text;
};

// Format("{0}の{1:00}", {"なめ", 7}) is "なめの07": at least as many digits as zeros.
std::string Format(std::string_view pattern, std::initializer_list<FormatArgument> arguments);
std::string Format(std::string_view pattern, std::span<const FormatArgument> arguments);
