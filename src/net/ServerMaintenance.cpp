/*
 * Builds the maintenance notice for the player from a title, a message and two optional times.
 * Without both times no schedule is added; with only a start, the end is called undecided.
 */
#include "net/ServerMaintenance.h"

#include "engine/Time.h"

namespace {
std::string ToDisplayMessage(const std::string& text)
{
    const auto time = DateTime::Parse(text);
    if (!time) return text;
    constexpr std::size_t kPastTheMinutes = 16;
    // The search starts behind the minutes, as the hyphens of a date like 2020-01-02T03:04 are no
    // zone.
    const bool hasZone = text.find_first_of("Z+-", kPastTheMinutes) != text.npos;
    return (hasZone ? Time::ToLocal(*time) : *time).Text("yyyy年M月d日 H時mm分");
}

std::string TimeIn(const JsonClass& notice, const char* key)
{
    return notice[key].IsNull() ? "" : notice.NeedText(key);
}
}

std::string ServerMaintenance::ToString(const JsonClass& notice)
{
    std::string text = notice.NeedText("title") + "\n" + notice.NeedText("message");
    const std::string start = TimeIn(notice, "scheduled_start_at"), end = TimeIn(notice, "scheduled_end_at");
    if (start.empty() && end.empty()) return text;
    if (!start.empty()) text += "\n開始時刻:" + ToDisplayMessage(start);
    return text + (end.empty() ? "\n終了時刻未定" : "\n終了時刻:" + ToDisplayMessage(end));
}
