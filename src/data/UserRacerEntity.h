#pragma once

#include "data/AnySlug.h"
#include "framework/ConditionEnum.h"
#include "store/BaseEntity.h"

class MasterRacerDistanceEntity;
class UserRaceRecordEntity;

// A slug of the player's, at any stage of its life: unborn, a foal, a racer, a parent.
class UserRacerEntity : public BaseEntity, public AnySlug {
public:
    const std::string& Name() const { return n; }
    int SexId() const override { return se; }
    int RarityId() const override { return ri; }
    int HometownId() const override { return hi; }
    std::string HomeTownToString() const;
    Row<UserRacerEntity> Clone() const;

    int ClassId() const { return static_cast<int>(cli); }
    RacerClassEnum RacerClassType() const { return cli; }
    RacerClassEnum ClassType() const override { return cli; }
    std::string ClassName() const { return ExRacerClassEnum::Name(cli); }
    int PreviousClassId() const { return static_cast<int>(ocli); }

    int BirthGameTime() const { return bgt; }  // on the owner's calendar
    int AgeMonth() const;
    int Age() const;    // in years
    int Month() const;  // since its last birthday
    std::string AgeToString() const;

    // ---- Its form
    int ConditionId() const { return static_cast<int>(cni); }
    ConditionEnum ConditionType() const { return cni; }
    bool IsInDecline() const { return cni > ConditionEnum::Form100; }
    int GrowthSpeedId() const override { return gsi; }
    bool IsBeforePeakGrowthSpeed() const;
    int Weight() const { return w; }  // in kg
    int IdealWeight() const { return iw; }
    int DiffWithBestWeight() const;
    int DiffWithBestWeightText() const { return w - iw; }  // below 0 when it is too light
    std::string WeightString(bool isToRed, int weightStep) const;
    int Exhaustion() const { return ex; }  // in per cent
    bool IsMaxExhaustion() const { return ex >= 100; }
    std::string GetExhaustionString(bool isToRed, int exhaustionStep) const;
    bool IsHungry() const { return ihg; }
    bool IsResting() const { return ir; }
    int ReturnGameTime() const { return rgt; }  // when the rest ends
    bool IsTrained() const { return itd; }  // this month
    bool IsRaced() const { return ird; }

    // ---- What it can do
    int Speed() const override { return sp; }
    int Stamina() const override { return st; }
    int Acceleration() const override { return ac; }
    int Spirit() const override { return spr; }
    int SpeedLimit() const { return spl; }
    int StaminaLimit() const { return stl; }
    int AccelerationLimit() const { return acl; }
    int SpiritLimit() const { return sprl; }
    int SumParameter() const { return acl + spl + stl + sprl; }  // what it can grow to
    int Dexterity() const override { return d; }
    int Power() const override { return p; }
    int Temper() const override { return t; }
    int Instability() const override { return ins; }
    int DistanceId() const override { return di; }
    int FlexibilityId() const override { return fi; }
    Row<MasterRacerDistanceEntity> MasterDistance() const;

    // ---- Its looks
    int ConstitutionId() const { return cnst; }
    int BodyShapeId() const { return cnst; }
    int ColorId_1() const override { return ci1; }
    int ColorId_2() const override { return ci2; }
    int ColorPatternId() const { return cpi; }
    int EyeId() const override { return eyi; }
    int EyebrowId() const override { return ebi; }
    int NoseId() const override { return ni; }
    int MouthId() const override { return mi; }

    // ---- Its parents, and its own breeding
    int ParentSourceId() const { return psi; }  // 0: it was not bred on the farm
    int SireId() const { return sii; }
    int BroodmareId() const { return bi; }
    std::string SireNameToString() const override;
    std::string BroodmareNameToString() const override;
    int Energy() const { return en; }
    int SeedCount() const;    // breedings that are left
    int SeedPercent() const;  // of the next one

    // ---- Its career
    std::vector<Row<UserRaceRecordEntity>> UserRaceRecords() const;  // the last race first
    std::string BattleCountToString() const;  // of all its races
    int CountWin() const;
    std::string CountWinToString() const;
    int CountLose() const;
    std::string CountLoseToString() const;
    int Sum_Money() const;
    int BattleCount() const { return bc; }  // races against other players that it may still run
    bool HasWonG1() const { return hwg1; }
    bool IsSankan() const { return iskn; }  // the triple crown
    bool IsRokkan() const { return irkn; }  // all six
    bool IsDendo() const { return idnd; }   // in the hall of fame
    bool IsFreshlyAcquired() const { return ifac; }

    int SellPrice() const;
    int SellPriceBroodmareElementN() const;  // of a broodmare of its age, for each point that it can grow to

private:
    FIELD(std::string, n);
    FIELD(int, ri, bgt, se, hi, iw);
    FIELD(RacerClassEnum, cli, ocli);
    FIELD(int, w);
    FIELD(ConditionEnum, cni);
    FIELD(int, ex, en, rgt, gsi, ac, ins, sp, st, spr, cnst, p, d, t, di, fi);
    FIELD(int, acl, spl, stl, sprl, psi, sii);
    FIELD(std::string, sirn);
    FIELD(int, bi);
    FIELD(std::string, brmn);
    FIELD(int, eyi, ebi, ni, mi, ci1, ci2, cpi);
    FIELD(bool, itd, ird, ifac);
    FIELD(int, bc);
    FIELD(bool, hwg1, iskn, irkn, idnd, ihg, ir);
};
