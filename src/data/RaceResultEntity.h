#pragma once

#include "framework/enums/RaceRacerTypeEnum.h"
#include "store/BaseEntity.h"

class MasterBaseRacerEntity;
class UserRacerEntity;

// One finisher of the last race. Its Id is its gate.
class RaceResultEntity : public BaseEntity {
public:
    int Order() const { return order; }  // in which it crossed the line
    int RealOrder() const { return realOrder; }  // the place that counts: who arrives together shares it
    void SetRealOrder(int place) { realOrder = place; }

    RaceRacerTypeEnum RacerType() const { return racerTypeId; }
    int RacerId() const { return racerId; }  // of the player's slug, or of a rival
    Row<MasterBaseRacerEntity> MasterRacer() const;  // for rivals in a battle only: others are not in the master data
    Row<UserRacerEntity> UserRacer() const;
    const std::string& RacerName() const { return racerName; }
    int JockeyId() const { return jockeyId; }

    float RunningTime() const { return runningTime; }    // in milliseconds
    float GoaledMargin() const { return goaledMargin; }  // behind the one before it
    std::string goaledMarginToString() const;             // in words; defined in race/sim/RaceUtils.cpp
    std::string ResultText(const std::string& moneyText) const;  // the place and the prize

private:
    FIELD(int, order, realOrder);
    FIELD(RaceRacerTypeEnum, racerTypeId);
    FIELD(int, racerId);
    FIELD(float, runningTime, goaledMargin);
    FIELD(std::string, racerName);
    FIELD(int, jockeyId);
};
