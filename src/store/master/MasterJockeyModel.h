#pragma once

#include "engine/draw/Sprite.h"
#include "store/master/MasterModel.h"

class MasterItemEntity;

class MasterJockeyEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }
    const std::string& ShortName() const { return shortName; }
    std::string NameTextToString() const;
    const std::string& Description() const { return description; }
    const std::string& AbilityName() const { return abilityName; }
    const std::string& AbilityDescription() const { return abilityDescription; }
    int JockeySkillId() const { return jockeySkillId; }  // 0 when there is none
    int Value() const { return value; }                  // how much the skill is worth
    int Level() const { return level; }
    int ResourceId() const { return resourceId; }  // of the picture
    Sprite Portrait() const;
    Sprite Mark() const;  // worn in the saddle
    Sprite Tossed(const std::string& part) const;  // after a victory: who "cheers", and the "cap" that flies off

    bool IsNormalListing() const { return normalListing; }  // anyone may hire this one, also without a contract
    Row<MasterItemEntity> GetMasterItemEntity() const;      // that contract

private:
    FIELD(std::string, name, shortName, description, abilityName, abilityDescription);
    FIELD(int, value);
    FIELD(bool, normalListing);
    FIELD(int, jockeySkillId, level, resourceId);
};

class MasterJockeyModel : public MasterModel<MasterJockeyEntity, MasterJockeyModel> {
public:
    Row<MasterJockeyEntity> FindSelectedRaceJockey() const;
    int FindMinaraiJockeyID() const;  // the apprentice, who rides when nobody else does
};
extern template std::shared_ptr<MasterJockeyModel> CacheManager::GetClass();
