#pragma once

#include <functional>
#include <vector>

#include "engine/Component.h"

// The base class of the components that make up the game's scenes.
class BaseMonoBehaviour : public Component {
public:
    // Calls `onComplete` when all these running routines have ended; at once if there are none.
    Running StartParallelCoroutine(std::vector<Running> routines, std::function<void()> onComplete = nullptr);
};
