/*
 * Filters the awakening skills by slug; the variant for the selected slug reads
 * GlobalValue::selectedRacerId at the time of the call, so that must be set before.
 */
#include "data/UserRacerAwakeningSkillModel.h"

#include "framework/state/GlobalValue.h"

std::vector<Row<UserRacerAwakeningSkillEntity>> UserRacerAwakeningSkillModel::FindAllSkillByUserRacerId(
    int userRacerId) const
{
    return FindAllWhere([=](const auto& skill) { return skill.userRacerId() == userRacerId; });
}

std::vector<Row<UserRacerAwakeningSkillEntity>> UserRacerAwakeningSkillModel::FindAllSkillBySelectUserRacerId() const
{
    return FindAllSkillByUserRacerId(GlobalValue::selectedRacerId);
}
