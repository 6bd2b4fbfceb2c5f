#pragma once

#include "engine/space/Camera.h"

// Where a camera looks to show the player's slug and another one. If they are too far apart for its picture, the
// player's stays well inside, and the other one is as near as can be.
Vector3 WayToBoth(const Camera& camera, Vector3 player, Vector3 other);

// Whether both would be well inside, seen from there.
bool FitsBoth(const Camera& camera, Vector3 eye, Vector3 player, Vector3 other);
