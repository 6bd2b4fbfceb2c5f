#pragma once

#include <cstdint>
#include <map>
#include <string>

#include "engine/device/OnDevice.h"

// What a phone would show in its notice bar, also when the game is closed.
struct Notification {
    int id = 0;
    std::int64_t delay = 0;  // in milliseconds
    std::string title, message, ticker;
    bool hasSound = true, vibrates = true, hasLight = true;
    std::string largeIcon, smallIcon;
    int smallIconColor = 0xffffff;
};

// A desktop has no such bar: they are kept, and never shown.
class Notifications : public OnDevice<Notifications> {
public:
    virtual bool IsAvailable() const { return false; }  // else the player is not asked whether he wants any
    virtual void Set(Notification notification) { _set[notification.id] = std::move(notification); }  // replaces its id
    virtual void Cancel(int id) { _set.erase(id); }
    virtual void CancelAll() { _set.clear(); }
    const std::map<int, Notification>& All() const { return _set; }

private:
    std::map<int, Notification> _set;
};
