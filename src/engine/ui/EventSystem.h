#pragma once

#include "engine/Component.h"

// Disabled, it keeps all touches from canvases. Polled input such as Input::IsPressed is not affected.
class EventSystem : public Component {
public:
    static bool LetsTouchesPass();  // true if there is no EventSystem
};
