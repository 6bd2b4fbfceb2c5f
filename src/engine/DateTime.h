#pragma once

#include <cstdint>
#include <optional>
#include <string>
#include <string_view>

// A date and time without a time zone: its owner must know whether it is UTC or local time.
class DateTime {
public:
    struct Parts { int year = 1, month = 1, day = 1, hour = 0, minute = 0, second = 0, millisecond = 0; };

    constexpr DateTime() = default;
    explicit DateTime(const Parts& parts);
    static constexpr DateTime FromUnixMilliseconds(std::int64_t milliseconds) { return DateTime(milliseconds); }

    // Reads 2026-12-22[ 18:50[:59[.123]]], also with "/" or "T", or "Tue, 22 Dec 2026 18:50:59 GMT". With an offset at
    // the end, such as +09:00, the result is converted to UTC; "Z" or no offset changes nothing.
    static std::optional<DateTime> Parse(std::string_view text);

    Parts parts() const;
    int DayOfWeek() const;  // 0 is Sunday
    constexpr std::int64_t UnixMilliseconds() const { return _milliseconds; }
    constexpr double UnixSeconds() const { return static_cast<double>(_milliseconds) / 1000; }

    // Replaces yyyy MM M dd d HH H mm m ss s, and ddd by 日 to 土; copies all else.
    std::string Text(std::string_view pattern) const;

    DateTime AddSeconds(double seconds) const;
    friend constexpr double SecondsBetween(DateTime from, DateTime to)
    {
        return static_cast<double>(to._milliseconds - from._milliseconds) / 1000;
    }
    friend constexpr auto operator<=>(DateTime, DateTime) = default;

private:
    constexpr explicit DateTime(std::int64_t milliseconds) : _milliseconds(milliseconds) {}

    std::int64_t _milliseconds = -62'135'596'800'000;  // the first day of the year 1
};
