#pragma once

#include "engine/App.h"

// The server's clock: the time in its last reply, plus the time since then. Action points and expiry dates follow it,
// so that changing the device's clock gains nothing.
class ServerTime : public Service {
public:
    static void Initialize(const std::string& timeStamp);  // a reply's "Date". Throws ValueError when it is none
    static DateTime UtcNow();
    static DateTime Now();  // local time

    static std::unique_ptr<ServerTime> MakeDefault() { return std::make_unique<ServerTime>(); }

private:
    DateTime _atStart;  // the server's time when the game started
};
