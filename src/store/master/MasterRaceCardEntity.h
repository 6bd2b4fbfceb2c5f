#pragma once

#include "engine/Color.h"
#include "framework/enums/RaceGradeEnum.h"
#include "framework/enums/RacerClassEnum.h"
#include "framework/enums/SexEnum.h"
#include "shared/Racing.h"
#include "store/BaseEntity.h"

class MasterRaceAgeConditionEntity;
class MasterRacecourseEntity;
class MasterRacecoursePlaceEntity;

// A race of the calendar: when and where it is run, who may enter, and what can be won.
class MasterRaceCardEntity : public BaseEntity {
public:
    const std::string& Name() const { return name; }  // may contain line breaks
    std::string NameSingleLine() const;
    int Month() const { return month; }
    int Year() const { return year; }
    int RaceUseType() const { return raceUseType; }  // 0 for an ordinary race

    int RaceGradeId() const { return static_cast<int>(raceGradeId); }
    RaceGradeEnum RaceGradeType() const { return raceGradeId; }
    int RacerClassId() const { return static_cast<int>(racerClassId); }
    RacerClassEnum RacerClassType() const { return racerClassId; }
    std::string RaceClassName() const;  // the grade, or the class of those that have none
    int SexId() const { return static_cast<int>(sexId); }  // 0 for all
    std::string SexName() const;
    int RaceAgeConditionId() const { return raceAgeConditionId; }
    Row<MasterRaceAgeConditionEntity> RaceAgeConditionEntity() const;
    std::string AgeCondition() const;
    bool IsOpenTo(const Rules::RaceEntrant& racer) const;

    int RacecourseId() const { return racecourseId; }
    Row<MasterRacecourseEntity> RacecourseEntity() const;
    Row<MasterRacecoursePlaceEntity> RacecoursePlaceEntity() const;
    std::string RacecourseName() const;
    std::string RacecourseInOutName() const;
    bool HasSlope() const;
    bool HasTightTurn() const;
    Color SlopeTextColor() const;
    Color TightTurnTextColor() const;
    int MarginWithDistance(int distanceMin, int distanceMax) const;  // metres outside the range, 0 inside

    int FirstPrizeMoney() const { return firstPrizeMoney; }
    int SecondPrizeMoney() const { return secondPrizeMoney; }
    int ThirdPrizeMoney() const { return thirdPrizeMoney; }
    int FourthPrizeMoney() const { return fourthPrizeMoney; }
    int FifthPrizeMoney() const { return fifthPrizeMoney; }
    std::string ShowMoney() const;
    int GetPrizeMoney(int order) const;  // only the first five win any
    std::string GetPrizeMoneyText(int order) const;

private:
    FIELD(std::string, name);
    FIELD(RacerClassEnum, racerClassId);
    FIELD(RaceGradeEnum, raceGradeId);
    FIELD(int, racecourseId, month);
    FIELD(SexEnum, sexId);
    FIELD(int, raceAgeConditionId);
    FIELD(int, firstPrizeMoney, secondPrizeMoney, thirdPrizeMoney, fourthPrizeMoney, fifthPrizeMoney);
    FIELD(int, minFixedRivals, maxFixedRivals, year, raceUseType);
};
