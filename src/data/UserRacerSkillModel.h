#pragma once

#include "store/BaseModel.h"

class MasterRacerSkillEntity;

// A skill of one of the player's slugs.
class UserRacerSkillEntity : public BaseEntity {
public:
    const std::string& userCode() const { return uc; }
    int userRacerId() const { return uri; }
    int racerSkillId() const { return rsi; }
    bool activated() const { return actv; }  // it has awakened
    Row<MasterRacerSkillEntity> MasterRacerSkill() const;

private:
    FIELD(std::string, uc);
    FIELD(int, uri, rsi);
    FIELD(bool, actv);
};

class UserRacerSkillModel : public BaseModel<UserRacerSkillEntity, UserRacerSkillModel> {
public:
    std::string TableName() const override { return "user_racer_skills"; }

    std::vector<Row<UserRacerSkillEntity>> FindAllSkillByUserRacerId(int userRacerId) const;
    std::vector<Row<UserRacerSkillEntity>> FindAllSkillBySelectUserRacerId() const;
    bool IsSelectRacerActivateNeither() const;  // it may run with the other sex
    void DeleteByUserRacerId(int id);           // does not save
};
