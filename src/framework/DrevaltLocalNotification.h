#pragma once

#include <string>

#include "engine/DateTime.h"
#include "framework/Singleton.h"

// Notices of the phone, also when the game is closed. None are set before the player's switch has been read.
class DrevaltLocalNotification : public Singleton<DrevaltLocalNotification> {
public:
    static constexpr int DEFAULT_ID = 65535;  // that of full action points

    void SetNotificationsEnabled(bool enabled);  // off, it also takes back all that are set
    bool GetNotificationsEnabled() const { return _isEnabled; }

    // In place of the one that had its id. An empty title is the game's name.
    void ScheduleNotification(double seconds, const std::string& text, int id, const std::string& title = "");
    void ScheduleNotification(DateTime local, const std::string& text, int id, const std::string& title = "");
    void CancelNotification(int id);
    void CancelAllNotifications();

    void OnCreate() override {}

private:
    bool _isEnabled = false;
};
