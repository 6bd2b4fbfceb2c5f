#include "data/CourseShapeEntity.h"

#include "data/CourseShapeModel.h"

float CourseShapeEntity::MeasureBlockDistance() const
{
    return isStraight ? length : length * 3.1415927f * degree / 180;
}

bool CourseShapeEntity::IsLastCorner() const
{
    if (isStraight) return false;
    bool isApart = false;
    for (const auto& block : CourseShapeModel::Get()->FindAll()) {
        if (block->blockNumber <= blockNumber || block->IsUpdownStraight()) continue;
        if (block->isStraight) isApart = true;
        else if (isApart) return false;
    }
    return true;
}
