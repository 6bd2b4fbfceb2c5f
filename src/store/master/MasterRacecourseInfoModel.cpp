#include "store/master/MasterRacecourseInfoModel.h"

Row<MasterRacecourseEntity> MasterRacecourseInfoEntity::RacecourseTypeEntity() const
{
    return MasterRacecourseModel::Get()->FindById(racecourseId);
}

Row<MasterRacecoursePlaceEntity> MasterRacecourseInfoEntity::RacecourseEntity() const
{
    return RacecourseTypeEntity()->MasterRacecoursePlace();
}

std::vector<Row<MasterRacecourseInfoEntity>> MasterRacecourseInfoModel::FindAllByRacecourseTypeId(int racecourseId) const
{
    auto blocks = FindAllWhere([=](const auto& block) { return block.RacecourseId() == racecourseId; });
    std::ranges::sort(blocks, {}, [](const auto& block) { return block->BlockNumber(); });
    return blocks;
}
