/*
 * Compares the leader's block with a limit taken from the number of blocks: of 10 blocks it is 9,
 * or 10 on a straight course.
 */
#include "race/presentation/NearTheEnd.h"

#include "data/CourseShapeModel.h"
#include "framework/state/GameDataManager.h"
#include "race/sim/GameRacerModel.h"

bool IsNearTheEnd()
{
    const int blocks = CourseShapeModel::Get()->CountTotalBlock();
    const int lastToShow = GameDataManager::Instance()->_isStraightOnlyCourse ? blocks : blocks - 1;
    return GameRacerModel::Get()->FindFirstRacer()->CurrentBlockId >= lastToShow;
}
