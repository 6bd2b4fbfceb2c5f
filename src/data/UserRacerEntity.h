#pragma once

#include "data/OwnSlug.h"
#include "store/BaseEntity.h"

class UserRaceRecordEntity;

// A slug of the player's, at any stage of its life: unborn, a foal, a racer, a parent.
class UserRacerEntity : public BaseEntity, public OwnSlug {
public:
    RacerClassEnum ClassType() const override { return RacerClassType(); }
    int PreviousClassId() const { return static_cast<int>(ocli); }
    int BodyShapeId() const { return ConstitutionId(); }
    Row<UserRacerEntity> Clone() const;

    int BirthGameTime() const { return bgt; }  // as UserEntity::ElapsedGameTime()
    int AgeMonth() const;
    int Age() const;    // in years
    int Month() const;  // since its last birthday
    std::string AgeToString() const;

    // ---- Its form
    bool IsInDecline() const { return ConditionType() > ConditionEnum::Form100; }
    bool IsBeforePeakGrowthSpeed() const;
    std::string WeightString(bool isToRed, int weightStep) const;
    bool IsHungry() const { return ihg; }
    bool IsResting() const { return ir; }
    int ReturnGameTime() const { return rgt; }  // when the rest ends
    bool IsTrained() const { return itd; }  // this month
    bool IsRaced() const { return ird; }

    // ---- What it can grow to
    int SpeedLimit() const { return spl; }
    int StaminaLimit() const { return stl; }
    int AccelerationLimit() const { return acl; }
    int SpiritLimit() const { return sprl; }
    int SumParameter() const { return acl + spl + stl + sprl; }

    // ---- Its career
    std::vector<Row<UserRaceRecordEntity>> UserRaceRecords() const;  // the last race first
    std::string BattleCountToString() const;  // of all its races
    int CountWin() const;
    std::string CountWinToString() const;
    int CountLose() const;
    std::string CountLoseToString() const;
    int Sum_Money() const;
    int BattleCount() const { return bc; }  // races run against other players
    bool HasWonG1() const { return hwg1; }
    bool IsSankan() const { return iskn; }  // the triple crown
    bool IsRokkan() const { return irkn; }  // all six crowns
    bool IsDendo() const { return idnd; }   // in the hall of fame
    bool IsFreshlyAcquired() const { return ifac; }
    bool IsUnnamedPresent() const;

    int SellPrice() const;
    int SellPriceBroodmareElementN() const;  // for a broodmare of its age, per point of SumParameter()

private:
    const char* NoParent() const override;

    FIELD(int, bgt);
    FIELD(RacerClassEnum, ocli);
    FIELD(int, rgt, acl, spl, stl, sprl);
    FIELD(bool, itd, ird, ifac, inm);
    FIELD(int, bc);
    FIELD(bool, hwg1, iskn, irkn, idnd, ihg, ir);
};
