/*
 * Moves all eight corners of the local box to the world and spans a box around them, since
 * rotation can make any corner the outermost.
 */
#include "engine/space/Renderer.h"

#include <glm/common.hpp>

namespace {
const ComponentType<Renderer> kType;
}

Bounds Renderer::WorldBounds() const
{
    Vector3 low(1e30f), high(-1e30f);
    for (int corner = 0; corner < 8; ++corner) {
        const Vector3 place = Host()->ToWorld(Bounds{center, size}.Corner(corner));
        low = glm::min(low, place);
        high = glm::max(high, place);
    }
    return {(low + high) * 0.5f, high - low};
}
