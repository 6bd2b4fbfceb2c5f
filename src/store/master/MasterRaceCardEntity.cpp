/*
 * Answers questions about a race by following its stored ids to other tables and passing numbers
 * on to the shared rules. The course is reached in two steps, from racecourseId to the racecourse
 * and from there to its place, which knows the name, slope and turns. Most of these lookups use
 * the row they find without a check, so the ids must exist in their tables, and those tables must
 * be loaded first.
 */
#include "store/master/MasterRaceCardEntity.h"

#include "framework/GameConstants.h"
#include "framework/enums/RacecourseEnums.h"
#include "store/master/BaseCalculation.h"
#include "store/master/MasterRaceAgeConditionModel.h"
#include "store/master/MasterRacecourseModel.h"

std::string MasterRaceCardEntity::NameSingleLine() const
{
    std::string line = name;
    // Breaks are removed, not replaced by a space: "Spring\nCup" becomes "SpringCup". The stored
    // name stays as it is.
    std::erase(line, '\n');
    return line;
}

std::string MasterRaceCardEntity::RaceClassName() const
{
    // Grades count from 1, so any lower number means an ungraded race, which is named by its
    // class.
    return RaceGradeId() < 1 ? ExRacerClassEnum::Name(racerClassId) : ExRaceGradeEnum::Name(raceGradeId);
}

std::string MasterRaceCardEntity::SexName() const { return ExSexEnum::Name(sexId); }

Row<MasterRaceAgeConditionEntity> MasterRaceCardEntity::RaceAgeConditionEntity() const
{
    return MasterRaceAgeConditionModel::Get()->FindById(raceAgeConditionId);
}

// Uses the row unchecked, unlike IsOpenTo(), so raceAgeConditionId must be in the table.
std::string MasterRaceCardEntity::AgeCondition() const { return RaceAgeConditionEntity()->Name(); }

bool MasterRaceCardEntity::IsOpenTo(const Rules::RaceEntrant& racer) const
{
    const auto ages = RaceAgeConditionEntity();
    // A race whose age condition is not found is open to nobody. Otherwise class, sex and the age
    // range in months go to the shared rule, which decides.
    return ages && Rules::MayEnter(racer, {.classId = RacerClassId(),
                                           .sex = sexId,
                                           .fromMonth = ages->MinMonth(),
                                           .toMonth = ages->MaxMonth()});
}

Row<MasterRacecourseEntity> MasterRaceCardEntity::RacecourseEntity() const
{
    return MasterRacecourseModel::Get()->FindById(racecourseId);
}

Row<MasterRacecoursePlaceEntity> MasterRaceCardEntity::RacecoursePlaceEntity() const
{
    // Both the racecourse and its place are looked up again on each call; the slope, turn and name
    // methods below all come through here.
    return RacecourseEntity()->MasterRacecoursePlace();
}

std::string MasterRaceCardEntity::RacecourseName() const { return RacecoursePlaceEntity()->NameWithTurn(); }

std::string MasterRaceCardEntity::RacecourseInOutName() const
{
    // The racecourse stores a plain number; one that matches none of the three cases gives an
    // empty text.
    switch (static_cast<RacecourseInOutEnum>(RacecourseEntity()->InOutId())) {
    case RacecourseInOutEnum::In: return GameConstants::String::In;
    case RacecourseInOutEnum::Out: return GameConstants::String::Out;
    case RacecourseInOutEnum::Straight: return GameConstants::String::Straight;
    default: return "";
    }
}

bool MasterRaceCardEntity::HasSlope() const { return RacecoursePlaceEntity()->HasSlopedStraight(); }
bool MasterRaceCardEntity::HasTightTurn() const { return RacecoursePlaceEntity()->HasTightTurn(); }
Color MasterRaceCardEntity::SlopeTextColor() const { return RacecoursePlaceEntity()->SlopeTextColor(); }
Color MasterRaceCardEntity::TightTurnTextColor() const { return RacecoursePlaceEntity()->TightTurnTextColor(); }

int MasterRaceCardEntity::MarginWithDistance(int distanceMin, int distanceMax) const
{
    // The distance belongs to the racecourse, not to this row, so races on the same racecourse
    // share it.
    return Rules::MetresOff(RacecourseEntity()->Distance(), distanceMin, distanceMax);
}

// The money shown for a race is the first prize.
std::string MasterRaceCardEntity::ShowMoney() const { return GetPrizeMoneyText(1); }

int MasterRaceCardEntity::GetPrizeMoney(int order) const
{
    // The array must stay in order of placing, as the place is the index plus one: order 2 reads
    // prizes[1], the second prize. Orders below 1 or above 5 are caught before indexing and give
    // 0.
    const int prizes[] = {firstPrizeMoney, secondPrizeMoney, thirdPrizeMoney, fourthPrizeMoney, fifthPrizeMoney};
    return order >= 1 && order <= 5 ? prizes[order - 1] : 0;
}

std::string MasterRaceCardEntity::GetPrizeMoneyText(int order) const
{
    // A place without prize money is still formatted, as the amount 0.
    return BaseCalculation::MoneyText(GetPrizeMoney(order), true, true);
}
