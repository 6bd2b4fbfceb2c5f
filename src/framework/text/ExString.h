#pragma once

#include <cstdint>
#include <string>
#include <string_view>

// Functions for texts. Characters are counted in UTF-16 units.
namespace ExString {
// The text after or before a separator: "12" and "node" of "node_12". Empty if there is no separator.
std::string SubStringAfter(std::string_view str, std::string_view separator);
std::string SubStringAfterLast(std::string_view str, std::string_view separator);
std::string SubstringBefore(std::string_view str, std::string_view separator);
std::string SubstringBeforeLast(std::string_view str, std::string_view separator);  // only "123" of "invited_123_2"

std::string Rigth(std::string_view str, int len);  // the last `len` characters, without a leading zero
std::string RemoveStart(std::string_view str, std::string_view remove);
std::string RemoveNewLine(std::string_view str);
std::string ReplaceAll(std::string_view str, std::string_view replaceStr);  // per character: "***" for a password
std::string TrimContainsBom(std::string_view str);
int GetCountChar(std::string_view str, char c);

bool IsRangeByLength(std::string_view str, int min, int max);
bool IsRangeByLengthWithTrim(std::string_view str, int min, int max);

// Whether a text has no other characters.
bool IsHiragana(std::string_view str);
bool IsKatakana(std::string_view str);
bool IsZenkakuKatakana(std::string_view str);
bool IsHiraganaAndKatakana(std::string_view str);
bool ContainsOneByteChar(std::string_view str);

std::string ToKatakanaFromHiragana(std::string_view str);
std::string SnakeToUpperCamel(std::string_view str);
std::string SnakeToLowerCamel(std::string_view str);
std::string SplitCamelCase(std::string_view str);  // "Slug Race Card" of "slugRaceCard"

std::string WithComma(std::int64_t value);
std::string D2ToString(int number);  // at least two digits

std::string GenerateUUID();
std::string DeviceName();

// A filter for InputField: drops emoji, which come as two UTF-16 units.
char16_t DeleteEmoji(std::string_view text, int charIndex, char16_t addedChar);
}
