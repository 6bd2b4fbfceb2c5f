#pragma once

#include <string>

#include "engine/DateTime.h"
#include "framework/Singleton.h"

// Notifications on a phone, even when the game is closed. None are scheduled before they have been enabled.
class DrevaltLocalNotification : public Singleton<DrevaltLocalNotification> {
public:
    static constexpr int DEFAULT_ID = 65535;  // for full action points

    void SetNotificationsEnabled(bool enabled);  // false also cancels all that are scheduled
    bool GetNotificationsEnabled() const { return _isEnabled; }

    // Replaces one with the same id. An empty title becomes the game's name.
    void ScheduleNotification(double seconds, const std::string& text, int id, const std::string& title = "");
    void ScheduleNotification(DateTime local, const std::string& text, int id, const std::string& title = "");
    void CancelNotification(int id);
    void CancelAllNotifications();

    void OnCreate() override {}

private:
    bool _isEnabled = false;
};
