/*
 * Follows a block's id to its course and from there to its place, and collects the blocks of one
 * course.
 */
#include "store/master/MasterRacecourseInfoModel.h"

#include "framework/ExCollection.h"

Row<MasterRacecourseEntity> MasterRacecourseInfoEntity::RacecourseTypeEntity() const
{
    return MasterRacecourseModel::Get()->FindById(racecourseId);
}

Row<MasterRacecoursePlaceEntity> MasterRacecourseInfoEntity::RacecourseEntity() const
{
    // Needs the course's row to exist, since the place is reached through it.
    return RacecourseTypeEntity()->MasterRacecoursePlace();
}

std::vector<Row<MasterRacecourseInfoEntity>> MasterRacecourseInfoModel::FindAllByRacecourseTypeId(
    int racecourseId) const
{
    const auto blocks = FindAllWhere([=](const auto& block) { return block.RacecourseId() == racecourseId; });
    // Sorted here whatever the order of the rows: blocks 3, 1, 2 come back as 1, 2, 3.
    return ExCollection::OrderBy(blocks, &MasterRacecourseInfoEntity::BlockNumber);
}
