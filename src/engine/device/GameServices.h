/*
 * Stands in for a platform's game service: requests are noted in DeviceCalls, and those with a
 * `done` callback answer it with false through `Refuse`, before the call returns.
 */
#pragma once

#include <functional>
#include <string>
#include <vector>

#include "engine/device/OnDevice.h"

// A platform's account and achievements. Not available here: calls report failure, LoadAchievements never calls back.
class GameServices : public OnDevice<GameServices> {
public:
    using Done = std::function<void(bool hasSucceeded)>;
    struct Achievement { std::string id; bool isCompleted; };

    virtual bool IsAvailable() const { return false; }
    virtual bool IsSignedIn() const { return false; }
    virtual void SignIn(Done done) { Refuse("sign in", done); }
    virtual void Report(const std::string& achievement, Done done) { Refuse("report " + achievement, done); }
    virtual void LoadAchievements(std::function<void(const std::vector<Achievement>&)>)
    {
        DeviceCalls::Note("game services: load achievements");
    }
    virtual void ResetAchievements(Done done) { Refuse("reset achievements", done); }
    virtual void ShowAchievements() { DeviceCalls::Note("game services: show achievements"); }
    virtual void ShowBanners(bool isOn) { DeviceCalls::Note("game services: banners", isOn); }

private:
    static void Refuse(const std::string& what, const Done& done)
    {
        // Noted before the callback runs, so calls that `done` makes itself come later in the
        // record.
        DeviceCalls::Note("game services:", what);
        // An empty `done` is allowed; calling an empty std::function would throw
        // std::bad_function_call.
        if (done) done(false);
    }
};
