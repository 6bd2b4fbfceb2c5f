/*
 * Cuts, checks and converts UTF-8 texts. Where characters are counted or classified, the text
 * first goes through ToUtf16, so a kana counts as one and an emoji beyond 0xffff as two; the
 * searches for separators work on bytes. The checks of scripts share IsAmong and the tables of
 * ranges, and the camel case functions share Capitalize, which changes ASCII letters only.
 */
#include "framework/text/ExString.h"

#include <unistd.h>

#include <algorithm>
#include <span>

#include "engine/Utf16.h"
#include "framework/text/Format.h"
#include "store/cipher/Hex.h"
#include "store/cipher/SecretBytes.h"

namespace {
constexpr auto kNowhere = std::string_view::npos;

struct Letters { char16_t first, last; };
constexpr Letters kHiragana[] = {{0x3041, 0x30a0}, {0x30fc, 0x30fc}};
constexpr Letters kKatakana[] = {{0x3099, 0x309c}, {0x30a0, 0x30ff}, {0x31f0, 0x31ff}, {0xff65, 0xff9f}};
constexpr Letters kZenkakuKatakana[] = {{0x30a1, 0x30f6}, {0x30fc, 0x30fc}};
constexpr Letters kHiraganaAndKatakana[] = {{0x3041, 0x30ff}, {0x31f0, 0x31ff}, {0xff65, 0xff9f}};
// Half-width katakana belong here because Shift_JIS stores them in one byte, though UTF-8 takes
// three.
constexpr Letters kOneByte[] = {{0, 0x80}, {0xf8f0, 0xf8f3}, {0xff61, 0xff9f}};
constexpr Letters kBlank[] = {{u'\t', u'\r'}, {u' ', u' '}, {0x85, 0x85}, {0xa0, 0xa0}, {0x1680, 0x1680}, {0x2000, 0x200a},
                              {0x2028, 0x2029}, {0x202f, 0x202f}, {0x205f, 0x205f}, {u'　', u'　'}};

bool IsAmong(std::span<const Letters> letters, char16_t c)
{
    return std::ranges::any_of(letters, [=](const Letters& range) { return c >= range.first && c <= range.last; });
}

// An empty text passes, as it has no character that could fail; a caller that needs content must
// check the length too.
bool HasOnly(std::span<const Letters> letters, std::string_view str)
{
    return std::ranges::all_of(ToUtf16(str), [=](char16_t c) { return IsAmong(letters, c); });
}

bool IsSmall(char16_t c) { return c >= u'a' && c <= u'z'; }

template <class Character>
void Capitalize(std::basic_string<Character>& str)
{
    if (!str.empty() && IsSmall(str[0])) str[0] -= 'a' - 'A';
}

bool IsBlank(char16_t c) { return IsAmong(kBlank, c); }
}

std::string ExString::SubStringAfter(std::string_view str, std::string_view separator)
{
    const auto place = str.find(separator);
    return place == kNowhere ? "" : std::string(str.substr(place + separator.size()));
}

std::string ExString::SubStringAfterLast(std::string_view str, std::string_view separator)
{
    const auto place = str.rfind(separator);
    return place == kNowhere ? "" : std::string(str.substr(place + separator.size()));
}

std::string ExString::SubstringBefore(std::string_view str, std::string_view separator)
{
    // An empty separator would be found at 0 and give an empty text; here it gives the whole text.
    if (separator.empty()) return std::string(str);
    const auto place = str.find(separator);
    return place == kNowhere ? "" : std::string(str.substr(0, place));
}

// Takes the part between the last two separators: in "invited_123_2" they are at 7 and 11, which
// leaves 8 to 10. With a single separator it takes all before it, "node" of "node_12".
std::string ExString::SubstringBeforeLast(std::string_view str, std::string_view separator)
{
    if (separator.empty()) return std::string(str);
    const auto end = str.rfind(separator);
    if (end == kNowhere) return "";
    const auto before = str.substr(0, end);
    const auto start = before.rfind(separator);
    return std::string(start == kNowhere ? before : before.substr(start + separator.size()));
}

std::string ExString::Rigth(std::string_view str, int len)
{
    const auto units = ToUtf16(str);
    if (len < 0) return "";
    const auto length = static_cast<std::size_t>(len);
    if (length >= units.size()) return std::string(str);
    return RemoveStart(FromUtf16(units.substr(units.size() - length)), "0");
}

std::string ExString::RemoveStart(std::string_view str, std::string_view remove)
{
    return std::string(str.starts_with(remove) ? str.substr(remove.size()) : str);
}

std::string ExString::RemoveNewLine(std::string_view str)
{
    std::string line(str);
    std::erase_if(line, [](char c) { return c == '\r' || c == '\n'; });
    return line;
}

std::string ExString::ReplaceAll(std::string_view str, std::string_view replaceStr)
{
    std::string replaced;
    // Counts UTF-16 units, not bytes, so a kana of three bytes adds replaceStr once.
    for (auto left = ToUtf16(str).size(); left > 0; --left) replaced += replaceStr;
    return replaced;
}

std::string ExString::TrimContainsBom(std::string_view str) { return RemoveStart(str, "\xef\xbb\xbf"); }

int ExString::GetCountChar(std::string_view str, char c) { return static_cast<int>(std::ranges::count(str, c)); }

bool ExString::IsRangeByLength(std::string_view str, int min, int max)
{
    const auto length = static_cast<int>(ToUtf16(str).size());
    return length > 0 && length >= min && length <= max;
}

// Blanks inside the text still count. A text of nothing but blanks, full-width ones included,
// becomes empty and fails even if min is 0.
bool ExString::IsRangeByLengthWithTrim(std::string_view str, int min, int max)
{
    auto units = ToUtf16(str);
    while (!units.empty() && IsBlank(units.back())) units.pop_back();
    units.erase(units.begin(), std::ranges::find_if_not(units, IsBlank));
    return IsRangeByLength(FromUtf16(units), min, max);
}

bool ExString::IsHiragana(std::string_view str) { return HasOnly(kHiragana, str); }
bool ExString::IsKatakana(std::string_view str) { return HasOnly(kKatakana, str); }
bool ExString::IsZenkakuKatakana(std::string_view str) { return HasOnly(kZenkakuKatakana, str); }
bool ExString::IsHiraganaAndKatakana(std::string_view str) { return HasOnly(kHiraganaAndKatakana, str); }

bool ExString::ContainsOneByteChar(std::string_view str)
{
    return std::ranges::any_of(ToUtf16(str), [](char16_t c) { return IsAmong(kOneByte, c); });
}

std::string ExString::ToKatakanaFromHiragana(std::string_view str)
{
    std::u16string katakana;
    for (const char16_t c : ToUtf16(str)) {
        // Katakana lie 0x60 above their hiragana: あ, 0x3042, becomes ア, 0x30a2. ゟ needs its own
        // case, since the sum would give ヿ, which reads differently.
        if (c == u'ゟ') katakana += u"ヨリ";
        else katakana += static_cast<char16_t>(c >= 0x3041 && c <= 0x30a0 ? c + 0x60 : c);
    }
    return FromUtf16(katakana);
}

std::string ExString::SnakeToUpperCamel(std::string_view str)
{
    std::string camel;
    while (!str.empty()) {
        const auto end = std::min(str.find('_'), str.size());
        std::string word(str.substr(0, end));
        Capitalize(word);
        camel += word;
        // After the last word, end is the size of the text, and remove_prefix must not go beyond
        // that.
        str.remove_prefix(std::min(end + 1, str.size()));
    }
    return camel;
}

std::string ExString::SnakeToLowerCamel(std::string_view str)
{
    std::string camel = SnakeToUpperCamel(str);
    if (!camel.empty() && camel[0] >= 'A' && camel[0] <= 'Z') camel[0] += 'a' - 'A';
    return camel;
}

std::string ExString::SplitCamelCase(std::string_view str)
{
    const auto units = ToUtf16(str);
    std::u16string words;
    for (std::size_t i = 0; i < units.size(); ++i) {
        // A word starts at a unit that is not a small letter if a small one stands before or after
        // it. The second case ends a run of capitals: "HTMLPage" becomes "HTML Page", split before
        // the P. Digits count as not small, so "idle2" becomes "idle 2".
        const bool isNewWord = i > 0 && !IsSmall(units[i]) &&
                               (IsSmall(units[i - 1]) || (i + 1 < units.size() && IsSmall(units[i + 1])));
        if (isNewWord) words += u' ';
        words += units[i];
    }
    Capitalize(words);
    return FromUtf16(words);
}

std::string ExString::WithComma(std::int64_t value)
{
    std::string text = std::to_string(value);
    // Keeps a comma from following the minus sign: "-123456" gets one at 4, and the next place, 1,
    // is no longer greater than first.
    const int first = text.starts_with('-') ? 1 : 0;
    for (int place = static_cast<int>(text.size()) - 3; place > first; place -= 3) text.insert(place, 1, ',');
    return text;
}

std::string ExString::D2ToString(int number) { return Format("{0:00}", {number}); }

std::string ExString::GenerateUUID()
{
    std::string bytes = SecretBytes(16);
    bytes[6] = static_cast<char>((bytes[6] & 0x0f) | 0x40);  // marks a random UUID
    bytes[8] = static_cast<char>((bytes[8] & 0x3f) | 0x80);
    std::string text = Hex::Small(bytes);
    // From right to left, so that an insertion does not shift the places still to come. The 32
    // digits end up in groups of 8, 4, 4, 4 and 12.
    for (const std::size_t place : {20, 16, 12, 8}) text.insert(place, 1, '-');
    return text;
}

std::string ExString::DeviceName()
{
    // The last byte stays zero, so the text ends even if a long host name is cut.
    char name[256] = "";
    ::gethostname(name, sizeof name - 1);
    return name;
}

char16_t ExString::DeleteEmoji(std::string_view, int, char16_t addedChar)
{
    // Both halves of a surrogate pair lie in this range, so each is dropped as it comes. Emoji of
    // a single unit, such as ☀, pass; rare kanji made of pairs do not.
    return addedChar >= 0xd800 && addedChar <= 0xdfff ? 0 : addedChar;
}
