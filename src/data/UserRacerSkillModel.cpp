/*
 * Finds the skill rows of a slug by its id, taking GlobalValue::selectedRacerId for the selected
 * one, and joins a row to its master data through the skill id.
 */
#include "data/UserRacerSkillModel.h"

#include <algorithm>

#include "framework/state/GlobalValue.h"
#include "shared/Numbers.h"
#include "store/master/MasterRacerSkillModel.h"

Row<MasterRacerSkillEntity> UserRacerSkillEntity::MasterRacerSkill() const
{
    return MasterRacerSkillModel::Get()->FindById(rsi);
}

std::vector<Row<UserRacerSkillEntity>> UserRacerSkillModel::FindAllSkillByUserRacerId(int userRacerId) const
{
    return FindAllWhere([=](const auto& skill) { return skill.userRacerId() == userRacerId; });
}

std::vector<Row<UserRacerSkillEntity>> UserRacerSkillModel::FindAllSkillBySelectUserRacerId() const
{
    return FindAllSkillByUserRacerId(GlobalValue::selectedRacerId);
}

bool UserRacerSkillModel::IsSelectRacerActivateNeither() const
{
    // Having the skill is not enough, it must also be activated. A slug without skills gives
    // false.
    return std::ranges::any_of(FindAllSkillBySelectUserRacerId(), [](const auto& skill) {
        return skill->activated() && skill->racerSkillId() == GameConstants::Value::SkillIdNeither;
    });
}

void UserRacerSkillModel::DeleteByUserRacerId(int id)
{
    // The caller must call Save afterwards, as UserRacerModel::DeleteRacer does.
    std::erase_if(_entityList, [=](const auto& skill) { return skill->userRacerId() == id; });
}
