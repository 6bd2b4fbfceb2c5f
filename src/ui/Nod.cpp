/*
 * Squashes the portrait at once, then lets it spring back to full size within 0.3 seconds, a
 * little beyond it on the way.
 */
#include "ui/Nod.h"

#include <cmath>
#include <glm/common.hpp>

#include "engine/Tween.h"

void Nod(Handle<Object> portrait)
{
    constexpr Vector3 kDown(1.02f, 0.95f, 1), kUp(1, 1, 1);
    constexpr float kSeconds = 0.3f;
    constexpr float kSizes = 16;  // few, because each size is drawn and cached
    const auto rise = [=](float part) {
        // Rounded to sixteenths: a part of 0.4 counts as 6/16.
        portrait->SetScale(glm::mix(kDown, kUp, std::round(part * kSizes) / kSizes));
    };
    rise(0);
    Tween::Value(portrait, [] { return 0.0f; }, rise, 1, kSeconds, Ease::OutBack);
}
