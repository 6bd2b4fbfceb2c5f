/*
 * Both directions use Boost's default error policy, which skips malformed sequences instead of
 * throwing, so a round trip can shorten a text.
 */
#include "engine/Utf16.h"

#include <boost/locale/encoding_utf.hpp>

std::u16string ToUtf16(std::string_view text)
{
    return boost::locale::conv::utf_to_utf<char16_t>(text.data(), text.data() + text.size());
}

std::string FromUtf16(std::u16string_view units)
{
    return boost::locale::conv::utf_to_utf<char>(units.data(), units.data() + units.size());
}
