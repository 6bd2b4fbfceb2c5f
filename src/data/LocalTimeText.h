#pragma once

#include <string>
#include <string_view>

// Converts a UTC time from the server to local time. Empty if `time` is invalid.
std::string LocalTimeText(std::string_view time, std::string_view pattern);

// "有効期限\n12/22(火) 18:50". Empty if there is no valid end time.
std::string EndTimeText(std::string_view time, std::string_view pattern);
