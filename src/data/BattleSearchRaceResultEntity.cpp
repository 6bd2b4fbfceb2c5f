/*
 * Looks up the rows behind the stored ids at each call and keeps none of them.
 */
#include "data/BattleSearchRaceResultEntity.h"

#include "store/master/MasterJockeyModel.h"
#include "store/master/MasterRacecourseModel.h"

Row<MasterJockeyEntity> BattleSearchRaceResultEntity::BattleJockeyId() const
{
    return MasterJockeyModel::Get()->FindById(cji);
}

Row<MasterRacecourseEntity> BattleSearchRaceResultEntity::MasterRacecourse() const
{
    return MasterRacecourseModel::Get()->FindById(ri);
}

Row<MasterRacecoursePlaceEntity> BattleSearchRaceResultEntity::MasterRacecoursePlace() const
{
    const auto course = MasterRacecourse();
    // A missing course gives null instead of being dereferenced, so callers must check the place
    // as well.
    return course ? course->MasterRacecoursePlace() : nullptr;
}
