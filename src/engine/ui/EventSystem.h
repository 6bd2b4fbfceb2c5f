#pragma once

#include "engine/Component.h"

// Through it all touches reach the parts of canvases: switched off, none does. Polled input knows nothing of it.
class EventSystem : public Component {
public:
    static bool LetsTouchesPass();  // also when there is none
};
