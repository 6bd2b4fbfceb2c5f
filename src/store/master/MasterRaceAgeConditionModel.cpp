/*
 * Finds the age conditions that fit the selected slug, comparing in months.
 */
#include "store/master/MasterRaceAgeConditionModel.h"

#include "data/UserRacerModel.h"

std::vector<Row<MasterRaceAgeConditionEntity>> MasterRaceAgeConditionModel::FindBySelectRacerId() const
{
    // Needs a selected slug, as the row is used unchecked. Ranges include both ends and may
    // overlap, so several rows can match.
    const int ageMonth = UserRacerModel::Get()->FindSelectRacerById()->AgeMonth();
    return FindAllWhere([=](const auto& ages) { return ages.IsMetBy(ageMonth); });
}
