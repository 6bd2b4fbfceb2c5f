#pragma once

#include "engine/Stream.h"
#include "engine/Tween.h"

namespace ExTween {

// Tells the end of a movement, once, to the last one who subscribes; one that is killed never ends. Who leaves lets it
// move on.
inline Stream<Unit> AsObservable(const Tween& tween)
{
    return Stream<Unit>([tween](const std::shared_ptr<Receiver<Unit>>& to) {
        tween.OnComplete([to] { to->Next({}); });
    });
}

}
