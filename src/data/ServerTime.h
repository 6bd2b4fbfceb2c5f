#pragma once

#include "engine/App.h"

// The server's clock, by which points grow back and things expire: whoever sets the device's own wins nothing. It
// stands where the last reply said, and goes on from there.
class ServerTime : public Service {
public:
    static void Initialize(const std::string& timeStamp);  // a reply's "Date". Throws ValueError when it is none
    static DateTime UtcNow();
    static DateTime Now();  // on the device's clock face

    static std::unique_ptr<ServerTime> MakeDefault() { return std::make_unique<ServerTime>(); }

private:
    DateTime _atStart;  // of the game
};
