/*
 * Gives the scale of a slug's model and the place of its jockey for a pair of shape and size ids.
 * Both come from the same table row, found by BodyOf, so the jockey's offset stays matched to the
 * body it was set for.
 */
#include "framework/enums/BodyShapeEnum.h"

namespace {
struct Body { BodyShapeEnum shape; BodySizeEnum size; Vector2 racerScale, scale, jockey; };
// One row for each of the nine pairs. Normal with Normal must stay first, as BodyOf falls back to
// it.
constexpr Body kBodies[] = {
    {BodyShapeEnum::Normal, BodySizeEnum::Normal, {1, 1}, {1, 1}, {0, 0}},
    {BodyShapeEnum::Normal, BodySizeEnum::Big, {1.1f, 1.1f}, {1.1f, 1.1f}, {-0.05f, 0.09f}},
    {BodyShapeEnum::Normal, BodySizeEnum::Small, {0.9f, 0.9f}, {0.9f, 0.9f}, {0.15f, -0.09f}},
    {BodyShapeEnum::Fat, BodySizeEnum::Normal, {0.97f, 1.16f}, {1.05f, 1}, {0.09f, 0.13f}},
    {BodyShapeEnum::Fat, BodySizeEnum::Big, {1.09f, 1.25f}, {1.13f, 1.1f}, {-0.05f, 0.2f}},
    {BodyShapeEnum::Fat, BodySizeEnum::Small, {0.89f, 1.08f}, {0.92f, 0.9f}, {0.15f, 0.07f}},
    {BodyShapeEnum::Thin, BodySizeEnum::Normal, {1.05f, 0.95f}, {1, 1.1f}, {0, -0.03f}},
    {BodyShapeEnum::Thin, BodySizeEnum::Big, {1.13f, 1.04f}, {1.1f, 1.19f}, {-0.05f, 0.05f}},
    {BodyShapeEnum::Thin, BodySizeEnum::Small, {0.92f, 0.85f}, {0.92f, 1.02f}, {0.145f, -0.13f}},
};

// Compares plain ids, so an unknown number needs no cast to an enum. Shape 2 with size 3 finds Fat
// and Small: scale 0.89 by 1.08 in a race, 0.92 by 0.9 elsewhere.
const Body& BodyOf(int shapeId, int sizeId)
{
    for (const Body& body : kBodies)
        if (static_cast<int>(body.shape) == shapeId && static_cast<int>(body.size) == sizeId) return body;
    // An unknown id in either place gives the neutral body: scale 1, no jockey offset.
    return kBodies[0];
}
}

Vector2 ExBodyShapeEnum::GetSlugModelScale(int shapeId, int sizeId, bool isRacerSlug)
{
    const Body& body = BodyOf(shapeId, sizeId);
    return isRacerSlug ? body.racerScale : body.scale;
}

Vector2 ExBodyShapeEnum::GetJockeyPosition(int shapeId, int sizeId) { return BodyOf(shapeId, sizeId).jockey; }
