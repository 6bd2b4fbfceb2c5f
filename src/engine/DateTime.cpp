/*
 * Converts between calendar text and a count of milliseconds since 1970. Parsing sends the text
 * through a Reader, which consumes it from the front and remembers a missing number, into Parts;
 * these must pass the calendar check before the constructor turns them into the count. Formatting
 * goes the other way: parts() splits the count, and Text() writes the pieces that its pattern asks
 * for.
 */
#include "engine/DateTime.h"

#include <array>
#include <chrono>
#include <cmath>
#include <cstdio>

using namespace std::chrono;

namespace {
// Sunday first, to match the numbers of DayOfWeek().
constexpr std::array kWeekdays{"日", "月", "火", "水", "木", "金", "土"};
// Three letters for each month, so the position gives the number: "May" is found at 12, and 12 / 3
// + 1 = 5.
constexpr std::string_view kMonths = "JanFebMarAprMayJunJulAugSepOctNovDec";

// Reads a text piece by piece. `isBroken` stays set after the first missing number: check it at the end.
class Reader {
public:
    explicit Reader(std::string_view text) : _rest(text) { SkipBlanks(); }

    // Takes one character if it is among those given: "-/" means either separator, not both in a
    // row.
    bool Take(std::string_view anyOf)
    {
        if (_rest.empty() || anyOf.find(_rest.front()) == std::string_view::npos) return false;
        _rest.remove_prefix(1);
        return true;
    }
    // Stops early at anything but a digit: Number(2) on "7:05" gives 7 and leaves ":05". With no
    // digit at all it returns 0 and sets isBroken.
    int Number(std::size_t mostDigits)
    {
        int number = 0;
        std::size_t digits = 0;
        for (; digits < mostDigits && digits < _rest.size() && _rest[digits] >= '0' && _rest[digits] <= '9'; ++digits)
            number = number * 10 + (_rest[digits] - '0');
        if (digits == 0) isBroken = true;
        _rest.remove_prefix(digits);
        return number;
    }
    std::string_view Word(std::size_t length)
    {
        const auto word = _rest.substr(0, length);
        _rest.remove_prefix(word.size());
        return word;
    }
    void SkipBlanks()
    {
        while (!_rest.empty() && _rest.front() == ' ') _rest.remove_prefix(1);
    }
    bool IsAtEnd() const { return _rest.empty(); }

    bool isBroken = false;

private:
    std::string_view _rest;
};

void ReadClock(Reader& reader, DateTime::Parts& parts)
{
    parts.hour = reader.Number(2);
    if (!reader.Take(":")) reader.isBroken = true;
    parts.minute = reader.Number(2);
    if (reader.Take(":")) parts.second = reader.Number(2);
    if (reader.Take(".")) {
        // The scale falls from 100 to 0 after three digits, so further ones are consumed but add
        // nothing: ".12" gives 100 + 20 = 120, and ".1239" gives 123.
        int thousandths = 0, scale = 100;
        for (int digit = 0; digit < 9 && !reader.IsAtEnd(); ++digit, scale /= 10) {
            // Each digit is tried on a copy: the "Z" or "+" that may follow the fraction would
            // otherwise set isBroken in the real reader.
            Reader ahead = reader;
            const int number = ahead.Number(1);
            if (ahead.isBroken) break;
            thousandths += number * scale;
            reader = ahead;
        }
        parts.millisecond = thousandths;
    }
}

bool IsOnTheCalendar(const DateTime::Parts& parts)
{
    const year_month_day date{year{parts.year}, month{static_cast<unsigned>(parts.month)},
                              day{static_cast<unsigned>(parts.day)}};
    // ok() compares the day with the length of its month, leap years included. Negative values
    // need no check, as Number() reads no sign.
    return date.ok() && parts.year >= 1 && parts.year <= 9999 && parts.hour < 24 && parts.minute < 60 &&
           parts.second < 60;
}

// "Tue, 22 Dec 2026 12:00:00 GMT", as servers date their replies.
std::optional<DateTime> ParseInternetDate(std::string_view text)
{
    Reader reader(text);
    DateTime::Parts parts;
    // Passes over the weekday and its comma, "Tue,", without comparing it with the date.
    reader.Word(4);
    reader.SkipBlanks();
    parts.day = reader.Number(2);
    reader.SkipBlanks();
    const auto month = kMonths.find(reader.Word(3));
    // A match across two names, such as "anF" at position 1, is no month.
    if (month == std::string_view::npos || month % 3 != 0) return std::nullopt;
    parts.month = static_cast<int>(month / 3) + 1;
    reader.SkipBlanks();
    parts.year = reader.Number(4);
    reader.SkipBlanks();
    ReadClock(reader, parts);
    // What follows the clock, such as "GMT", is not read.
    if (reader.isBroken || !IsOnTheCalendar(parts)) return std::nullopt;
    return DateTime(parts);
}
}

DateTime::DateTime(const Parts& parts)
{
    // The year and month must be valid. A day past the end of its month runs on into the next: 31
    // April becomes 1 May.
    const sys_days date = year{parts.year} / parts.month / parts.day;
    const auto time = date.time_since_epoch() + hours{parts.hour} + minutes{parts.minute} + seconds{parts.second} +
                      milliseconds{parts.millisecond};
    _milliseconds = duration_cast<milliseconds>(time).count();
}

std::optional<DateTime> DateTime::Parse(std::string_view text)
{
    // An internet date has a comma after its three-letter weekday, where the other form has the
    // last digit of the year.
    const bool isInternetDate = text.size() > 4 && text[3] == ',';
    if (isInternetDate) return ParseInternetDate(text);

    Reader reader(text);
    Parts parts;
    parts.year = reader.Number(4);
    if (!reader.Take("-/")) return std::nullopt;
    parts.month = reader.Number(2);
    if (!reader.Take("-/")) return std::nullopt;
    parts.day = reader.Number(2);
    // Without a clock the time stays at midnight, also when the text ends right after the "T" or a
    // blank.
    if (reader.Take("T ") && !reader.IsAtEnd()) ReadClock(reader, parts);
    if (reader.isBroken || !IsOnTheCalendar(parts)) return std::nullopt;

    int offsetMinutes = 0;
    reader.SkipBlanks();
    if (!reader.Take("Zz") && !reader.IsAtEnd()) {
        const int sign = reader.Take("+") ? 1 : reader.Take("-") ? -1 : 0;
        offsetMinutes = reader.Number(2) * 60;
        // The colon may be left out: "+09:00" and "+0900" both give 540 minutes. "+09" alone is
        // refused, because the second number is missing.
        reader.Take(":");
        offsetMinutes = sign * (offsetMinutes + reader.Number(2));
        if (sign == 0) return std::nullopt;
    }
    reader.SkipBlanks();
    if (reader.isBroken || !reader.IsAtEnd()) return std::nullopt;
    // Local time east of Greenwich is ahead of UTC, so the offset is subtracted: 18:50 at +09:00
    // becomes 09:50.
    return DateTime(parts).AddSeconds(-60.0 * offsetMinutes);
}

DateTime::Parts DateTime::parts() const
{
    const sys_time<milliseconds> time{milliseconds{_milliseconds}};
    // floor also rounds down before 1970, which keeps the time of day from being negative: -1 ms
    // is 23:59:59.999 on 31 December 1969.
    const auto day = floor<days>(time);
    const year_month_day date{day};
    const hh_mm_ss clock{time - day};
    return {static_cast<int>(date.year()), static_cast<int>(static_cast<unsigned>(date.month())),
            static_cast<int>(static_cast<unsigned>(date.day())), static_cast<int>(clock.hours().count()),
            static_cast<int>(clock.minutes().count()), static_cast<int>(clock.seconds().count()),
            static_cast<int>(clock.subseconds().count())};
}

int DateTime::DayOfWeek() const
{
    const weekday day{floor<days>(sys_time<milliseconds>{milliseconds{_milliseconds}})};
    return static_cast<int>(day.c_encoding());
}

std::string DateTime::Text(std::string_view pattern) const
{
    const Parts now = parts();
    std::string text;
    while (!pattern.empty()) {
        const char letter = pattern.front();
        // A run of the same letter is one piece. If it reaches the end of the pattern, the search
        // gives npos, which min cuts to the size.
        const auto width = std::min(pattern.find_first_not_of(letter), pattern.size());
        const int value = letter == 'y'   ? now.year
                          : letter == 'M' ? now.month
                          : letter == 'd' ? now.day
                          : letter == 'H' ? now.hour
                          : letter == 'm' ? now.minute
                          : letter == 's' ? now.second
                                          : -1;
        if (value < 0) {
            text += pattern.substr(0, width);
        } else if (letter == 'd' && width == 3) {
            text += kWeekdays[static_cast<std::size_t>(DayOfWeek())];
        } else {
            char digits[16];
            // The length of the run is the least number of digits: 7 becomes "07" for MM and "7"
            // for M. Longer values are not cut, so "yy" still writes 2026.
            std::snprintf(digits, sizeof digits, "%0*d", static_cast<int>(width), value);
            text += digits;
        }
        pattern.remove_prefix(width);
    }
    return text;
}

// Rounds to the nearest millisecond: 0.0016 seconds add 2.
DateTime DateTime::AddSeconds(double seconds) const { return DateTime(_milliseconds + std::llround(seconds * 1000)); }
