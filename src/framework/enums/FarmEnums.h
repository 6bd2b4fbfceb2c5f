#pragma once

#include <vector>

#include "engine/Vector.h"

// The sizes of the training camp and of the farm's grassland.
enum class StableEnum { Small = 1, Middle, Large, Colossal };
enum class GrasslandEnum { Small = 1, Middle, Large, Colossal };

// Where a slug stands in a world. A flipped one looks the other way.
struct SlugPosition { Vector3 position; bool isFlipSlug; };

// Where the food is put down; the rotation is in degrees.
struct EatingObjectSpawnPoint { Vector3 position{}, rotation{}; };

namespace ExStableEnum {
std::vector<SlugPosition> TrainingRacerPositionList(StableEnum stable);
EatingObjectSpawnPoint EatingObjectPosition(StableEnum stable);
}

namespace ExGrasslandEnum {
std::vector<SlugPosition> GardenBroodMarePositionList(GrasslandEnum grassland);
std::vector<SlugPosition> GardenFoalPositionList(GrasslandEnum grassland);
}
