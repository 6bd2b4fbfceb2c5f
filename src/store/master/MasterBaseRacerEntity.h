/*
 * Holds one slug of the master data and serves it through two interfaces: AnySlug for abilities
 * and descent, and ISlugIconProperty for the face. Most getters hand out a field as it is, while
 * the functions inherited from the interfaces build names, ranks and colors from those getters.
 * Parents are again base racers, so a pedigree can be followed row by row through Sire() and
 * Broodmare() until one returns null.
 */
#pragma once

#include "store/BaseEntity.h"
#include "store/master/AnySlug.h"
#include "store/master/ISlugIconProperty.h"

// A declaration is enough for the return types below; code that reads a skill must include its own
// header.
class MasterRacerSkillEntity;

// A slug that the game brings along: a rival, a present, an ancestor.
class MasterBaseRacerEntity : public BaseEntity, public AnySlug, public ISlugIconProperty {
public:
    const std::string& Name() const { return name; }
    const std::string& Description() const { return description; }
    int Age() const { return age; }  // in years
    std::string AgeToString() const;
    // Also feeds SexType() of AnySlug, from which SexName() below takes its text.
    int SexId() const override { return sexId; }
    std::string SexName() const { return ExSexEnum::Name(SexType()); }
    // Required by ISlugIconProperty, whose MasterRarity() looks the row up by this id.
    // AmountSaleBroodmare() takes its price from it, too.
    int RarityId() const override { return rarityId; }
    // The same field as ClassType(), as a number.
    int ClassId() const { return static_cast<int>(racerClassId); }
    RacerClassEnum ClassType() const override { return racerClassId; }
    std::string ClassNameToString() const { return ExRacerClassEnum::Name(racerClassId); }
    int HometownId() const override { return hometownId; }
    int RaceUseType() const { return raceUseType; }
    int AmountSaleBroodmare() const;  // its price when it is for sale as a broodmare

    // These eight abilities are the raw numbers; AnySlug offers the ranks and their texts.
    int Speed() const override { return speed; }
    int Stamina() const override { return stamina; }
    int Acceleration() const override { return acceleration; }
    int Spirit() const override { return spirit; }
    int Dexterity() const override { return dexterity; }
    int Power() const override { return power; }
    int Temper() const override { return temper; }
    int Instability() const override { return instability; }
    int GrowthSpeedId() const override { return growthSpeedId; }
    int DistanceId() const override { return distanceId; }
    int FlexibilityId() const override { return flexibilityId; }
    std::string DistanceToString() const;

    int ConstitutionId() const { return constitutionId; }
    // Returns the constitution id, so the body shape always equals ConstitutionId(). It is not the
    // same as BodySizeId() of AnySlug.
    int BodyShapeId() const { return constitutionId; }
    int Weight() const { return weight; }
    int ColorId_1() const override { return colorId1; }
    int ColorId_2() const override { return colorId2; }
    // Not part of ISlugIconProperty, so code that sees just the interface cannot reach the
    // pattern.
    int ColorPatternId() const { return colorPatternId; }
    int EyeId() const override { return eyeId; }
    int EyebrowId() const override { return eyebrowId; }
    int NoseId() const override { return noseId; }
    int MouthId() const override { return mouthId; }

    int SireId() const { return sireId; }  // 0 when there is none
    int BroodmareId() const { return broodmareId; }
    // Looked up anew on each call, so keep the row when it is needed more than once. Null when the
    // id is 0.
    Row<MasterBaseRacerEntity> Sire() const;
    Row<MasterBaseRacerEntity> Broodmare() const;
    std::string SireNameToString() const override;
    std::string BroodmareNameToString() const override;

    // Null when the slot is empty, so check before use.
    Row<MasterRacerSkillEntity> MasterRacerSkill1() const;
    Row<MasterRacerSkillEntity> MasterRacerSkill2() const;
    Row<MasterRacerSkillEntity> MasterRacerSkill3() const;

private:
    FIELD(std::string, name, description);
    FIELD(int, rarityId, hometownId, speed, stamina, acceleration, spirit, constitutionId, distanceId, growthSpeedId);
    FIELD(int, instability, temper, flexibilityId, power, dexterity, weight);
    FIELD(int, colorId1, colorId2, eyeId, eyebrowId, noseId, mouthId, sireId, broodmareId, sexId, colorPatternId);
    // Stored as the enum itself, unlike the sex and the rarity, which are plain ids and are cast
    // when needed.
    FIELD(RacerClassEnum, racerClassId);
    FIELD(int, racerCoveredDistanceId, jockeyId, rotationId, strategyId, birthYear, skillId1, skillId2, skillId3);
    FIELD(bool, isForSale);
    FIELD(int, age, raceUseType);
};
