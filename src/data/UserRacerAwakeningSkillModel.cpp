#include "data/UserRacerAwakeningSkillModel.h"


std::vector<Row<UserRacerAwakeningSkillEntity>> UserRacerAwakeningSkillModel::FindAllSkillByUserRacerId(
    int userRacerId) const
{
    return FindAllWhere([=](const auto& skill) { return skill.userRacerId() == userRacerId; });
}
