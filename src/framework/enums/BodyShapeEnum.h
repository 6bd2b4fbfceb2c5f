#pragma once

#include "engine/Vector.h"

enum class BodyShapeEnum { Normal = 1, Fat, Thin };
enum class BodySizeEnum { Normal = 1, Big, Small };

namespace ExBodyShapeEnum {
// By a slug's ids of shape and size.
Vector2 GetSlugModelScale(int shapeId, int sizeId, bool isRacerSlug);  // isRacerSlug: in a race
Vector2 GetJockeyPosition(int shapeId, int sizeId);                    // on the slug's back
}
