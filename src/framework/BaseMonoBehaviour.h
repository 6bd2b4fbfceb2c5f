#pragma once

#include <functional>
#include <vector>

#include "engine/Component.h"

// What all behaviours of the game's scenes share.
class BaseMonoBehaviour : public Component {
public:
    // Waits for routines that run side by side, each on whatever it works on. `onComplete` comes when all have ended:
    // at once when there are none.
    Running StartParallelCoroutine(std::vector<Running> routines, std::function<void()> onComplete = nullptr);
};
