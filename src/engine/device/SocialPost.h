#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/device/OnDevice.h"

// Posts the player's news to a social network. Not available here: logging in and posting fail.
class SocialPost : public OnDevice<SocialPost> {
public:
    enum class Result { Posted, Failed, Cancelled };

    virtual bool IsAvailable() const { return false; }
    virtual bool IsLoggedIn() const { return false; }
    virtual void LogIn(std::function<void(bool hasSucceeded)> done)
    {
        DeviceCalls::Note("social network: log in");
        if (done) done(false);
    }
    virtual void LogOut() { DeviceCalls::Note("social network: log out"); }
    virtual void Compose(const std::string& text, const std::vector<std::string>& /*hashTags*/,
                         const std::string& /*image*/, std::function<void(Result)> done)
    {
        DeviceCalls::Note("social network: post", text);
        if (done) done(Result::Failed);
    }
};
