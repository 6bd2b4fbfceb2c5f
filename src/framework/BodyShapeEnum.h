#pragma once

#include "engine/Vector.h"

enum class BodyShapeEnum { Normal = 1, Fat, Thin };
enum class BodySizeEnum { Normal = 1, Big, Small };

namespace ExBodyShapeEnum {
// By the numbers that slugs have of them.
Vector2 GetSlugModelScale(int shapeId, int sizeId, bool isRacerSlug);  // a racer in a race, or any other
Vector2 GetJockeyPosition(int shapeId, int sizeId);                    // on the slug's back
}
