#pragma once

#include "data/UserRacerSkillModel.h"

// A skill that awakens in the race in progress.
class UserRacerAwakeningSkillEntity : public UserRacerSkillEntity {};

class UserRacerAwakeningSkillModel : public BaseModel<UserRacerAwakeningSkillEntity, UserRacerAwakeningSkillModel> {
public:
    std::vector<Row<UserRacerAwakeningSkillEntity>> FindAllSkillByUserRacerId(int userRacerId) const;
    std::vector<Row<UserRacerAwakeningSkillEntity>> FindAllSkillBySelectUserRacerId() const;
};
