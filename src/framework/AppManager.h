#pragma once

#include <functional>

#include "framework/Singleton.h"

// Cancels all notifications when the game gets the focus, and when the one about full action points is due: a
// player in the game does not need them.
class AppManager : public Singleton<AppManager> {
public:
    inline static std::function<int()> SecondsToFullActionPoints;  // set by ui/ActionPointManager.cpp

    void OnStart() override;
    void OnFocus(bool hasFocus) override;
    void OnPause(bool isPaused) override { OnFocus(!isPaused); }
};
