#pragma once

#include <string>
#include <string_view>

// A universal time of the server's, as the player's clock shows it. Of what is no time: empty.
std::string LocalTimeText(std::string_view time, std::string_view pattern);

// "有効期限\n12/22(火) 18:50". Empty for what never ends.
std::string EndTimeText(std::string_view time, std::string_view pattern);
