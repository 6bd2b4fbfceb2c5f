#pragma once

#include <span>
#include <string>

#include "framework/text/Format.h"

// Replaces the placeholders {0}, {1}, … in the two pages of a message. The first page uses up one text for each
// placeholder, also for a repeated one. The second page gets the remaining texts, numbered from {0} again.
struct FilledPages {
    FilledPages(const std::string& message0, const std::string& message1, std::span<const FormatArgument> texts);
    std::string first, second;
};
