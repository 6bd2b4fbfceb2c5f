#pragma once

#include "data/AnySlug.h"
#include "framework/BattleRegisterTypeEnum.h"
#include "framework/ConditionEnum.h"
#include "framework/RaceRacerTypeEnum.h"
#include "store/db/BaseRepository.h"

class MasterJockeyEntity;
class MasterRacerDistanceEntity;

// A slug of the player's team for races against other players, as it was when it joined.
class UserBattleRacerEntity : public Velko::DB::BaseEntity, public AnySlug {
public:
    int Id() const override { return id; }
    const std::string& UserCode() const { return uc; }
    int UserRacerId() const { return uri; }  // whom it was taken from
    BattleRegisterTypeEnum BattleRacerTypeId() const { return crti; }  // its place in the team
    RaceRacerTypeEnum RaceRacerType() const { return RaceRacerTypeEnum::BATTLE; }
    int StatusId() const { return si; }
    Row<MasterJockeyEntity> MasterJockey() const;

    const std::string& Name() const { return n; }
    int RarityId() const override { return ri; }
    int Age() const { return ag; }  // in years
    std::string AgeText() const;
    int SexId() const override { return se; }
    int HometownId() const override { return hi; }
    std::string HomeTownText() const;
    int ClassId() const { return static_cast<int>(cli); }
    RacerClassEnum RacerClassType() const { return cli; }
    std::string ClassName() const { return ExRacerClassEnum::Name(cli); }
    RacerClassEnum ClassType() const override { return RacerClassEnum::None; }  // its icon shows none

    // ---- Its form
    int ConditionId() const { return static_cast<int>(cni); }
    ConditionEnum ConditionType() const { return cni; }
    int GrowthSpeedId() const override { return gsi; }
    int Weight() const { return w; }  // in kg
    int IdealWeight() const { return iw; }
    int DiffWithBestWeight() const;
    int DiffWithBestWeightText() const { return w - iw; }  // below 0 when it is too light
    std::string WeightString(bool isToRed, int weightStep) const;  // "420kg(+20)"
    int Exhaustion() const { return ex; }  // in per cent
    bool IsMaxExhaustion() const { return ex >= 100; }
    std::string GetExhaustionString(bool isToRed, int exhaustionStep) const;

    // ---- What it can do
    int Speed() const override { return sp; }
    int Stamina() const override { return st; }
    int Acceleration() const override { return ac; }
    int Spirit() const override { return spr; }
    int Dexterity() const override { return d; }
    int Power() const override { return p; }
    int Temper() const override { return t; }
    int Instability() const override { return ins; }
    int DistanceId() const override { return di; }
    int FlexibilityId() const override { return fi; }
    Row<MasterRacerDistanceEntity> MasterDistance() const;
    int StrategyId() const { return sti; }
    bool IsLateStart() const { return ils; }
    bool IsRocketStart() const { return irs; }
    bool IsQuickRun() const { return iqr; }
    bool IsExplosiveRun() const { return ier; }

    // ---- Its looks
    int ConstitutionId() const { return cnst; }
    int BodyShapeId() const { return bsh; }
    int ColorId_1() const override { return ci1; }
    int ColorId_2() const override { return ci2; }
    int ColorPatternId() const { return cpi; }
    int EyeId() const override { return eyi; }
    int EyebrowId() const override { return ebi; }
    int NoseId() const override { return ni; }
    int MouthId() const override { return mi; }

    // ---- Its parents, and its own breeding
    int ParentSourceId() const { return psi; }
    int SireId() const { return sii; }
    int BroodmareId() const { return bi; }
    int BroodMareId() const { return psi > 0 ? psi : bi; }
    std::string SireNameToString() const override;
    std::string BroodmareNameToString() const override;
    int Energy() const { return en; }
    int SeedPercent() const;

private:
    FIELD(int, id);
    FIELD(std::string, uc);
    FIELD(int, uri);
    FIELD(BattleRegisterTypeEnum, crti);
    FIELD(int, si);
    FIELD(std::string, n);
    FIELD(int, ri, ag, se, hi, iw);
    FIELD(RacerClassEnum, cli);
    FIELD(int, w);
    FIELD(ConditionEnum, cni);
    FIELD(int, ex, en, gsi, ac, ins, sp, st, spr, cnst, p, d, t, di, fi, psi, sii, bi, bsh, bsz);
    FIELD(int, eyi, ebi, ni, mi, ci1, ci2, cpi, sti);
    FIELD(bool, ils, irs, iqr, ier);
    FIELD(std::string, sirn, brmn);
    FIELD(int, ji, tw, tr);
};

// The team: one slug for each of its seven places.
class UserBattleRacerModel : public Velko::DB::BaseRepository<UserBattleRacerEntity, UserBattleRacerModel> {
public:
    static Row<UserBattleRacerEntity> FindByBattleRacerType(BattleRegisterTypeEnum battleRacerTypeId);
    static Row<UserBattleRacerEntity> FindByUserRacerId(int userRacerId);

    // Who takes that place, and who leaves it.
    static Stream<Change> AddEvent(BattleRegisterTypeEnum battleRacerTypeId);
    static Stream<Change> RemoveEvent(BattleRegisterTypeEnum battleRacerTypeId);
};
