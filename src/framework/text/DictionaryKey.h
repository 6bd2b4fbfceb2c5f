#pragma once

#include <string>
#include <string_view>

// Names in kana, sorted by this key, stand as in a dictionary: ゴール, コタツ, シッケ, ジツリョク, シマント.
std::string DictionaryKey(std::string_view name);
