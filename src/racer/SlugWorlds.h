#pragma once

#include <functional>

#include "store/Row.h"

class UserRacerEntity;

// Lead to a world of the player's slugs and close to one of them. Whoever loads the worlds sets them.
namespace SlugWorlds {
inline std::function<void(const Row<UserRacerEntity>& zoomTarget)> LoadGarden, LoadStable;
}
