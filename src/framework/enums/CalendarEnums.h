/*
 * Numbers the months from 0, so January is 0 and December 11, and the seasons likewise, with None
 * last as 4.
 */
#pragma once

// The game's own calendar.
enum class MonthEnum {
    January,
    February,
    March,
    April,
    May,
    June,
    July,
    August,
    September,
    October,
    November,
    December,
};

enum class SeasonEnum { Spring, Summber, Autumn, Winter, None };
