/*
 * Derives texts, distance limits and ranks from the ids and parameters that the object's other
 * accessors return. Nothing is kept here: each call looks up its master row or computes its rank
 * anew. Where a master row is missing, the text becomes empty and the shortest distance 0, while
 * MasterHometown and MasterDistance themselves return null.
 */
#include "store/master/AnySlug.h"

#include "framework/GameConstants.h"
#include "framework/text/Format.h"
#include "shared/Racing.h"
#include "store/master/MasterHometownModel.h"
#include "store/master/MasterRacerDistanceModel.h"
#include "store/master/RankCalculation.h"
#include "store/master/SlugUtil.h"

// The body size has no id of its own; it follows from the growth speed.
int AnySlug::BodySizeId() const { return SlugUtil::GetBodySizeId(GrowthSpeedId()); }

Row<MasterHometownEntity> AnySlug::MasterHometown() const { return MasterHometownModel::Get()->FindById(HometownId()); }

std::string AnySlug::HomeTownToString() const
{
    const auto hometown = MasterHometown();
    return hometown ? hometown->NameToString() : "";
}

std::string AnySlug::SireNameText() const { return Format(GameConstants::String::Sire, {SireNameToString()}); }

std::string AnySlug::BroodmareNameText() const
{
    return Format(GameConstants::String::Broodmare, {BroodmareNameToString()});
}

Row<MasterRacerDistanceEntity> AnySlug::MasterDistance() const
{
    return MasterRacerDistanceModel::Get()->FindById(DistanceId());
}

int AnySlug::DistanceMin() const
{
    const auto distance = MasterDistance();
    return distance ? distance->Min() : 0;
}

// Only the lower limit is read from the master row; the upper one is computed from it and the
// flexibility. Without a row, the rule is given 0 as the lower limit.
int AnySlug::DistanceMax() const { return Rules::LongestDistance(DistanceMin(), FlexibilityId()); }

RarityEnum AnySlug::SpeedRank() const { return RankCalculation::GetParameterRank(Speed()); }
RarityEnum AnySlug::StaminaRank() const { return RankCalculation::GetParameterRank(Stamina()); }
RarityEnum AnySlug::AccelerationRank() const { return RankCalculation::GetParameterRank(Acceleration()); }
RarityEnum AnySlug::SpiritRank() const { return RankCalculation::GetParameterRank(Spirit()); }
// From here on the ranks come from GetMaskParameterRank, unlike the four above, so a parameter
// must stay with its own group.
RarityEnum AnySlug::DexterityRank() const { return RankCalculation::GetMaskParameterRank(Dexterity()); }
RarityEnum AnySlug::PowerRank() const { return RankCalculation::GetMaskParameterRank(Power()); }
RarityEnum AnySlug::TemperRank() const { return RankCalculation::GetMaskParameterRank(Temper()); }
RarityEnum AnySlug::InstabilityRank() const { return RankCalculation::GetMaskParameterRank(Instability()); }
