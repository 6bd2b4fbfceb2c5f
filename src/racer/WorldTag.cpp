/*
 * Projects a point near a thing in the world onto the screen and puts the tag there, leaving
 * `distance` and `metre` for derived classes.
 */
#include "racer/WorldTag.h"

#include <algorithm>
#include <glm/geometric.hpp>

#include "engine/space/Camera.h"
#include "engine/ui/Canvas.h"

namespace {
const ComponentType<WorldTag> kType;
constexpr float kSmallest = 0.8f;  // the scale at which a name can still be read
}

void WorldTag::OnLate()
{
    const auto camera = Camera::Main();
    const auto canvas = Host()->GetInParents<Canvas>();
    const auto thing = canvas ? canvas->Host()->Parent() : nullptr;
    if (!camera || !thing) return;
    const Object& eye = *camera->Host();
    // The offset follows the camera's axes, so the tag stays above the thing on the screen even
    // when the camera tilts.
    const Vector3 place = thing->WorldPosition() + eye.Right() * above.x + eye.Up() * above.y;
    const Vector3 seen = camera->WorldToScreen(place);
    Host()->SetAnchor({0, 0});
    Host()->SetPivot({0.5f, 0});
    Host()->SetAnchoredPosition({seen.x, seen.y});
    metre = camera->WorldToScreen(place + eye.Right()).x - seen.x;
    distance = glm::distance(thing->WorldPosition(), eye.WorldPosition());
    // With fullSizeUntil 10, 11 metres give about 0.91; 20 metres would give 0.5, which is raised
    // to 0.8.
    if (fullSizeUntil > 0) Host()->SetScale(Vector3(std::clamp(fullSizeUntil / distance, kSmallest, 1.0f)));
}
