#pragma once

#include "engine/Stream.h"
#include "engine/Tween.h"

namespace ExTween {

// Emits once, when the tween completes, but only to the last subscriber; never if the tween is killed. Closing the
// subscription does not stop the tween.
inline Stream<Unit> AsObservable(const Tween& tween)
{
    return Stream<Unit>([tween](const std::shared_ptr<Receiver<Unit>>& to) {
        tween.OnComplete([to] { to->Next({}); });
    });
}

}
