/*
 * Reads numbers from a Value by way of text: TextOf writes out what the Value holds and ExNumber
 * parses it. Stored numbers therefore meet the same rules and ranges as typed ones.
 */
#include "framework/ExObject.h"

#include <charconv>

#include "framework/ExNumber.h"

namespace {
std::string TextOf(const Value& value)
{
    if (const auto* text = value.Text()) return *text;
    if (const auto* number = value.As<std::int64_t>()) return std::to_string(*number);
    if (const auto* number = value.As<double>()) {
        // With all digits: the shortest text of 300000 is "3e+05", which is no whole number.
        char digits[32];
        // 17 significant digits bring any double back unchanged, and the longest such text, 24
        // characters, fits the buffer. From 1e17 on the exponent returns, as in "1e+17", and
        // ToLong gives otherwise.
        const auto end = std::to_chars(digits, digits + sizeof digits, *number, std::chars_format::general, 17).ptr;
        return {digits, end};
    }
    return "";
}
}

int ExObject::ToInt(const Value& value, int otherwise) { return ExNumber::ToInt(TextOf(value), otherwise); }
std::int64_t ExObject::ToLong(const Value& value, std::int64_t otherwise)
{
    return ExNumber::ToLong(TextOf(value), otherwise);
}
float ExObject::ToFloat(const Value& value, float otherwise) { return ExNumber::ToFloat(TextOf(value), otherwise); }
double ExObject::ToDouble(const Value& value, double otherwise) { return ExNumber::ToDouble(TextOf(value), otherwise); }
