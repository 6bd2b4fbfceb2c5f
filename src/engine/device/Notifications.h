#pragma once

#include <cstdint>
#include <map>
#include <string>

#include "engine/device/OnDevice.h"

// What a phone shows among its notifications, even when the game is closed.
struct Notification {
    int id = 0;
    std::int64_t delay = 0;  // in milliseconds
    std::string title, message, ticker;
    bool hasSound = true, vibrates = true, hasLight = true;
    std::string largeIcon, smallIcon;
    int smallIconColor = 0xffffff;
};

// Not available on a PC: notifications are stored, but never shown.
class Notifications : public OnDevice<Notifications> {
public:
    virtual bool IsAvailable() const { return false; }  // false: the options menu does not offer them
    virtual void Set(Notification notification) { _set[notification.id] = std::move(notification); }  // one per id
    virtual void Cancel(int id) { _set.erase(id); }
    virtual void CancelAll() { _set.clear(); }
    const std::map<int, Notification>& All() const { return _set; }

private:
    std::map<int, Notification> _set;
};
