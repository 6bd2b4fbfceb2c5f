#pragma once

#include <functional>

#include "framework/Singleton.h"

// Whoever plays needs no notices: they are taken back whenever the game comes to the front, and when the one about full
// action points is due.
class AppManager : public Singleton<AppManager> {
public:
    inline static std::function<int()> SecondsToFullActionPoints;  // the timer of the action points sets this

    void OnStart() override;
    void OnFocus(bool hasFocus) override;
    void OnPause(bool isPaused) override { OnFocus(!isPaused); }
};
