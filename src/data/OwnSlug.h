#pragma once

#include "data/SlugFace.h"
#include "framework/enums/ConditionEnum.h"
#include "store/master/AnySlug.h"

// The common data of the player's slugs on the farm and of their copies in the battle team.
class OwnSlug : public AnySlug, public SlugFace {
public:
    const std::string& Name() const { return n; }
    int SexId() const override { return se; }
    int RarityId() const override { return ri; }
    int HometownId() const override { return hi; }
    int ClassId() const { return static_cast<int>(cli); }
    RacerClassEnum RacerClassType() const { return cli; }
    std::string ClassName() const { return ExRacerClassEnum::Name(cli); }

    // ---- Its form
    int ConditionId() const { return static_cast<int>(cni); }
    ConditionEnum ConditionType() const { return cni; }
    std::string ConditionAfter(int steps) const;
    int GrowthSpeedId() const override { return gsi; }
    int Weight() const { return w; }  // in kg
    int IdealWeight() const { return iw; }
    int DiffWithBestWeight() const;
    int DiffWithBestWeightText() const { return w - iw; }  // in kg, despite its name; negative when too light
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

    // ---- Its body, its parents, and its own breeding
    int ConstitutionId() const { return cnst; }
    int ColorPatternId() const { return cpi; }
    int ParentSourceId() const { return psi; }  // 0: it was not bred on the farm
    int SireId() const { return sii; }
    int BroodmareId() const { return bi; }
    int Energy() const { return en; }
    int SeedCount() const;    // breedings that are left
    int SeedPercent() const;  // progress to one more
    std::string SireNameToString() const override { return sirn.empty() ? NoParent() : sirn; }
    std::string BroodmareNameToString() const override { return brmn.empty() ? NoParent() : brmn; }

private:
    virtual const char* NoParent() const = 0;  // the text for an unknown parent

    FIELD(std::string, n);
    FIELD(int, ri, se, hi, iw);
    FIELD(RacerClassEnum, cli);
    FIELD(int, w);
    FIELD(ConditionEnum, cni);
    FIELD(int, ex, en, gsi, ac, ins, sp, st, spr, cnst, p, d, t, di, fi, psi, sii, bi, cpi);
    FIELD(std::string, sirn, brmn);
};
