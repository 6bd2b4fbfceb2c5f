/*
 * Builds the table of blocks for one course and answers questions about its lengths.
 * InitializeCourseShape has to run first, as it replaces the rows, adds the running distances and
 * sets the goal. The sums rely on FindAll giving the blocks in the order of the course.
 */
#include "data/CourseShapeModel.h"

#include "framework/state/GameDataManager.h"
#include "store/master/MasterRacecourseInfoModel.h"

template std::shared_ptr<CourseShapeModel> CacheManager::GetClass();

void CourseShapeModel::InitializeCourseShape(const std::vector<Row<MasterRacecourseInfoEntity>>& course)
{
    ValueList rows;
    // The id is the number of rows so far: 0, 1, 2. The last entry of the list gets
    // isLastStraight, whatever its kind. For an empty course the loop never asks for that entry.
    for (const auto& block : course)
        rows.push_back(ValueMap{
            {"id", static_cast<int>(rows.size())},
            {"isStraight", block->Straight()},
            {"referencePoint", Vector3(block->PointX(), 0, block->PointZ())},
            {"length", block->Length()},
            {"isLastStraight", block == course.back()},
            {"startDegree", block->StartDegree()},
            {"degree", block->Degree()},
            {"cameraPatternId", block->CameraPatternId()},
            {"isBackStraight", block->IsBackStraight() != 0},
            {"blockNumber", block->BlockNumber()},
        });
    // The new ids start at 0 again, so the rows of the previous course must go first.
    DeleteAll();
    InitializeField(rows);

    // A second pass, since a block can be measured only once its row exists. Blocks of 300, 200
    // and 500 metres get the totals 300, 500 and 1000.
    float distance = 0;
    for (const auto& block : FindAll()) {
        distance += block->MeasureBlockDistance();
        block->UpdateField({{"totalLength", distance}});
    }
    GameDataManager::Instance()->_goalPosition = MesureCourseDistance();
}

Row<CourseShapeEntity> CourseShapeModel::FindByBlockId(int blockId) const
{
    return FindWhere([=](const CourseShapeEntity& block) { return block.BlockNumber() == blockId; });
}

std::vector<Row<CourseShapeEntity>> CourseShapeModel::FindAllStraightCourse() const
{
    return FindAllWhere([](const CourseShapeEntity& block) { return block.IsStraight(); });
}

float CourseShapeModel::MesureCourseDistance() const
{
    float distance = 0;
    for (const auto& block : FindAll()) distance += block->MeasureBlockDistance();
    return distance;
}

std::vector<CourseBlock> CourseShapeModel::Blocks() const
{
    std::vector<CourseBlock> blocks;
    // Copies plain values, so the result does not change with the table. The length of a turn is
    // still its radius.
    for (const auto& block : FindAll())
        blocks.push_back({.blockNumber = block->BlockNumber(), .isStraight = block->IsStraight(),
                          .isLastStraight = block->IsLastStraight(), .length = block->Length(),
                          .totalLength = block->TotalLength()});
    return blocks;
}

float CourseShapeModel::MeasureLastCornerLength() const
{
    float corner = 0, lastCorner = 0;
    for (const auto& block : FindAll()) {
        // A turn of 200, an up-down straight of 50 and another turn of 200 add up to one corner of
        // 450, which the next ordinary straight closes.
        if (block->IsCourner() || block->IsUpdownStraight()) corner += block->MeasureBlockDistance();
        else lastCorner = std::exchange(corner, 0.0f);
    }
    // A sum that is still open means that the course ends in a corner, and that one is the last.
    return corner == 0 ? lastCorner : corner;
}
