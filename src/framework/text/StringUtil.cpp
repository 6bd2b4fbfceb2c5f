/*
 * Wraps text in rich-text tags or takes tags out of it, cuts random strings to length, and checks
 * mail addresses. The functions share no state and return new strings, so calls can be nested, as
 * Emphasize does by passing its text through Color.
 */
#include "framework/text/StringUtil.h"

#include <regex>
#include <stdexcept>

#include "engine/draw/RichText.h"
#include "framework/enums/GameColor.h"
#include "framework/text/ExString.h"

std::string StringUtil::Color(std::string_view str, ::Color color)
{
    return "<color=" + color.Html() + ">" + std::string(str) + "</color>";
}

std::string StringUtil::Emphasize(std::string_view str) { return Color(str, GameColor::TextEmphasis); }

std::string StringUtil::Size(std::string_view str, int size)
{
    return "<size=" + std::to_string(size) + ">" + std::string(str) + "</size>";
}

std::string StringUtil::WithoutSpacing(const std::string& str)
{
    // Only negative whole numbers match: "<space=-12>" goes, while "<space=12>" and "<space=-1.5>"
    // stay.
    return std::regex_replace(str, std::regex("<space=-[0-9]*>"), "");
}

std::string StringUtil::AsTyped(std::string_view str) { return AsLetters(str); }

std::string StringUtil::GetRandomString(int length)
{
    const std::string text = ExString::GenerateUUID();
    // Tested before the cast below, which would turn -1 into a huge length and so return the whole
    // UUID. A length of 0 gives an empty string.
    if (length < 0 || length > static_cast<int>(text.size())) throw std::out_of_range("GetRandomString");
    return text.substr(0, static_cast<std::size_t>(length));
}

// Accepts all letters outside ASCII, without checking or converting them.
bool StringUtil::IsValidEmail(const std::string& address)
{
    static const std::regex kAddress(
        R"re((".*[^\\\r\n]"|[0-9a-z](((\.(?!\.))|[-!#$%&'*+/=?^`{}|~\w\x80-\xff])*[0-9a-z])?)@)re"
        R"re((\[(\d{1,3}\.){3}\d{1,3}\]|([0-9a-z\x80-\xff][-\w\x80-\xff]*\.)+)re"
        R"re([0-9a-z\x80-\xff][-0-9a-z\x80-\xff]{0,22}[0-9a-z\x80-\xff]))re",
        std::regex::icase);
    constexpr std::size_t kLongest = 254;
    // The length comes first, so that the regex never runs on a longer text.
    return address.size() <= kLongest && std::regex_match(address, kAddress);
}
