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
    int Value() const { return value; }                  // the strength of the skill
    int Level() const { return level; }
    int ResourceId() const { return resourceId; }  // the number in the picture's name
    Sprite Portrait() const;
    Sprite Mark() const;  // the badge on the saddle
    Sprite Tossed(const std::string& part) const;  // after a victory; `part` is "cheers" or "cap"

    bool IsNormalListing() const { return normalListing; }  // can be hired without a contract
    Row<MasterItemEntity> GetMasterItemEntity() const;      // the jockey's contract

private:
    FIELD(std::string, name, shortName, description, abilityName, abilityDescription);
    FIELD(int, value);
    FIELD(bool, normalListing);
    FIELD(int, jockeySkillId, level, resourceId);
};

class MasterJockeyModel : public MasterModel<MasterJockeyEntity, MasterJockeyModel> {
public:
    Row<MasterJockeyEntity> FindSelectedRaceJockey() const;
    int FindMinaraiJockeyID() const;  // the apprentice: the default jockey
};
extern template std::shared_ptr<MasterJockeyModel> CacheManager::GetClass();
