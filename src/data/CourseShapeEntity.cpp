/*
 * Measures a block, and finds out whether a turn is part of the last corner by looking at the
 * blocks after it.
 */
#include "data/CourseShapeEntity.h"

#include "data/CourseShapeModel.h"
#include "framework/ExMath.h"

float CourseShapeEntity::MeasureBlockDistance() const
{
    return isStraight ? length : ExMath::LengthOfCircumference(length, degree);
}

bool CourseShapeEntity::IsLastCorner() const
{
    if (isStraight) return false;
    bool isApart = false;
    for (const auto& block : CourseShapeModel::Get()->FindAll()) {
        // Up-down straights are passed over, so they do not split a corner.
        if (block->blockNumber <= blockNumber || block->IsUpdownStraight()) continue;
        if (block->isStraight) isApart = true;
        else if (isApart) return false;
    }
    return true;
}
