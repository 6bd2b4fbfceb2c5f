/*
 * Shifts the picture by less than one tile, computed from the total time, so that rounding errors
 * do not add up.
 */
#include "ui/BackgroundScrollView.h"

#include <glm/common.hpp>

#include "engine/Time.h"

namespace {
const ComponentType<BackgroundScrollView> kType;
}

BackgroundScrollView::BackgroundScrollView()
{
    x_speed = -0.1f;
    y_speed = 0.1f;
    width = 14;
    height = 11;
}

void BackgroundScrollView::OnStart() { _place = scrollGameObject->AnchoredPosition(); }

void BackgroundScrollView::OnFrame()
{
    const Vector2 tile = scrollGameObject->Size() / Vector2(width, height);
    // fract gives 0 to below 1 for negative speeds too: -0.1 after 3 seconds is -0.3, which
    // becomes 0.7 tiles.
    const Vector2 drifted = glm::fract(Vector2(x_speed, y_speed) * static_cast<float>(Time::Now()));
    scrollGameObject->SetAnchoredPosition(_place - drifted * tile);
}
