/*
 * Gives different kinds of slug one read interface. An implementing class supplies raw ids and
 * numbers through the pure virtual getters, and the non-virtual helpers build on these: enums by
 * cast, master rows by id, and ranks with their texts. A helper therefore works the same for a
 * slug of the player, of the master data or of a battle, and holds no state of its own.
 */
#pragma once

#include <string>

#include "engine/Row.h"
#include "framework/enums/GrowSpeedEnum.h"
#include "framework/enums/RarityEnum.h"
#include "framework/enums/SexEnum.h"

// Declaring these two is enough here, because they appear only as the type argument of returned
// rows. A file that reads such a row needs the full header.
class MasterHometownEntity;
class MasterRacerDistanceEntity;

// The common read access to every slug: the player's own, those of the master data, and those registered for battles.
class AnySlug {
public:
    virtual ~AnySlug() = default;
    virtual int SexId() const = 0;
    virtual int HometownId() const = 0;
    virtual int GrowthSpeedId() const = 0;
    virtual int DistanceId() const = 0;
    virtual int FlexibilityId() const = 0;
    virtual int Speed() const = 0;
    virtual int Stamina() const = 0;
    virtual int Acceleration() const = 0;
    virtual int Spirit() const = 0;
    virtual int Dexterity() const = 0;
    virtual int Power() const = 0;
    virtual int Temper() const = 0;
    virtual int Instability() const = 0;
    virtual std::string SireNameToString() const = 0;  // a placeholder when there is none
    virtual std::string BroodmareNameToString() const = 0;

    // The cast checks nothing: an id without an enumerator gives a SexEnum value that matches none
    // of the names. The same holds for GrowSpeedType().
    SexEnum SexType() const { return static_cast<SexEnum>(SexId()); }
    GrowSpeedEnum GrowSpeedType() const { return static_cast<GrowSpeedEnum>(GrowthSpeedId()); }
    int BodySizeId() const;
    Row<MasterHometownEntity> MasterHometown() const;
    std::string HomeTownToString() const;
    std::string SireNameText() const;  // "父：ナメハシリ"
    std::string BroodmareNameText() const;

    Row<MasterRacerDistanceEntity> MasterDistance() const;
    int DistanceMin() const;  // the races that suit it, in metres
    int DistanceMax() const;

    RarityEnum SpeedRank() const;
    RarityEnum StaminaRank() const;
    RarityEnum AccelerationRank() const;
    RarityEnum SpiritRank() const;
    RarityEnum DexterityRank() const;
    RarityEnum PowerRank() const;
    RarityEnum TemperRank() const;
    RarityEnum InstabilityRank() const;
    // Each text is made from the rank function beside it, so a change to how a rank is reached
    // shows up in the text as well.
    std::string SpeedRankText() const { return ExRarityEnum::Name(SpeedRank()); }
    std::string StaminaRankText() const { return ExRarityEnum::Name(StaminaRank()); }
    std::string AccelerationRankText() const { return ExRarityEnum::Name(AccelerationRank()); }
    std::string SpiritRankText() const { return ExRarityEnum::Name(SpiritRank()); }
    std::string DexterityRankText() const { return ExRarityEnum::Name(DexterityRank()); }
    std::string PowerRankText() const { return ExRarityEnum::Name(PowerRank()); }
    std::string TemperRankText() const { return ExRarityEnum::Name(TemperRank()); }
    std::string InstabilityRankText() const { return ExRarityEnum::Name(InstabilityRank()); }
};
