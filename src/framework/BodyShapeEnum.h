#pragma once

#include "engine/Vector.h"

enum class BodyShapeEnum { Normal = 1, Fat, Thin };
enum class BodySizeEnum { Normal = 1, Big, Small };

namespace ExBodyShapeEnum {
Vector2 GetSlugModelScale(BodyShapeEnum shape, BodySizeEnum size, bool isRacerSlug);  // a racer in a race, or any other
Vector2 GetJockeyPosition(BodyShapeEnum shape, BodySizeEnum size);  // on the slug's back
}
