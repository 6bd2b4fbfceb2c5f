/*
 * Waits for a group of routines inside a new one, which holds copies of the list and the callback.
 */
#include "framework/BaseMonoBehaviour.h"

Running BaseMonoBehaviour::StartParallelCoroutine(std::vector<Running> routines, std::function<void()> onComplete)
{
    return Start([=]() -> Routine {
        co_await WhenAll(routines);
        if (onComplete) onComplete();
    });
}
