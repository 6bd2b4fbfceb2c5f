#pragma once

#include <span>
#include <string>

#include "framework/Format.h"

// The two pages of a message with the texts for their places {0}, {1}, … The first page takes as many texts as it has
// places, one that it names twice counts twice; the second goes on with those that are left, and counts from {0} again.
struct FilledPages {
    FilledPages(const std::string& message0, const std::string& message1, std::span<const FormatArgument> texts);
    std::string first, second;
};
