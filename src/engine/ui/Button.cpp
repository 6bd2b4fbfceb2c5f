/*
 * Works out from the time since the last change how deep the button has sunk, without any update
 * per frame.
 */
#include "engine/ui/Button.h"

#include <algorithm>

#include "engine/Time.h"
#include "engine/ui/Graphic.h"

namespace {
const ComponentType<Button> kType;
constexpr double kSinking = 0.06, kRising = 0.12;  // seconds
}

void Button::SetPressed(bool isPressed)
{
    // A release is accepted even if the button has stopped being `interactable` meanwhile;
    // otherwise it would stay down.
    if (isPressed == _isPressed || (isPressed && !interactable)) return;
    _isPressed = isPressed;
    _since = Time::RealSinceStart();
}

float Button::Sunk() const
{
    if (_since < 0) return 0;
    const auto face = Host()->Get<Graphic>();
    if (!face) return 0;
    const double passed = Time::RealSinceStart() - _since;
    // Halfway through kSinking, at 0.03 s, the depth is 0.5.
    const double depth = _isPressed ? passed / kSinking : 1 - passed / kRising;
    return face->LipHeight() * static_cast<float>(std::clamp(depth, 0.0, 1.0));
}
