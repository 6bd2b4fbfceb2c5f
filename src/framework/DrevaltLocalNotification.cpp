/*
 * Fills in notifications and hands them to the device. Both ways to schedule meet in the overload
 * that takes a local time, which is where the switch is tested. A request made while notifications
 * are off is dropped, not kept for later.
 */
#include "framework/DrevaltLocalNotification.h"

#include "engine/Time.h"
#include "engine/device/Notifications.h"
#include "framework/AppDefine.h"

void DrevaltLocalNotification::SetNotificationsEnabled(bool enabled)
{
    _isEnabled = enabled;
    // What is cancelled here does not come back when they are enabled again; callers have to
    // schedule it anew.
    if (!enabled) CancelAllNotifications();
}

void DrevaltLocalNotification::ScheduleNotification(double seconds, const std::string& text, int id,
                                                    const std::string& title)
{
    // A time of zero or less schedules nothing and leaves an earlier notification with this id
    // alone.
    if (seconds > 0) ScheduleNotification(Time::LocalNow().AddSeconds(seconds), text, id, title);
}

void DrevaltLocalNotification::ScheduleNotification(DateTime local, const std::string& text, int id,
                                                    const std::string& title)
{
    if (!_isEnabled) return;
    Notification notification;
    notification.id = id;
    // In milliseconds from now: a time 90 seconds ahead gives 90000. Both sides are local times,
    // so the offset from UTC cancels out.
    notification.delay = local.UnixMilliseconds() - Time::LocalNow().UnixMilliseconds();
    notification.title = title.empty() ? AppDefine::productName : title;
    notification.message = notification.ticker = text;
    notification.largeIcon = "app_icon";
    notification.smallIcon = "anp_bell";
    Notifications::Get().Set(std::move(notification));
}

void DrevaltLocalNotification::CancelNotification(int id) { Notifications::Get().Cancel(id); }
void DrevaltLocalNotification::CancelAllNotifications() { Notifications::Get().CancelAll(); }
