#pragma once

#include "data/SlugFace.h"
#include "framework/enums/ConditionEnum.h"
#include "store/db/BaseRepository.h"

class MasterJockeyEntity;

// A slug in the field of a race against other players. Its fields are those of a racer in the race, and a few more.
class UserBattleMemberEntity : public Velko::DB::BaseEntity, public SlugFace {
public:
    int Id() const override { return id + 1; }  // its gate; the server counts from 0
    int RacerId() const { return ri; }
    const std::string& Name() const { return n; }
    const std::string& OwwnerName() const { return ow; }
    const std::string& RacerType() const { return rt; }  // the server's code for a RaceRacerTypeEnum
    int Age() const { return a; }
    int TotalWins() const { return tw; }
    int TotalRaces() const { return tr; }
    int OddsStatus() const { return os; }
    Row<MasterJockeyEntity> MasterJockey() const;

    int Weight() const { return w; }
    int DiffWithBestWeightText() const { return w - iw; }
    std::string WeightString(bool isToRed, int weightStep) const;
    ConditionEnum ConditionType() const { return ci; }
    int Speed() const { return sp; }
    int Stamina() const { return st; }
    int Acceleration() const { return ac; }
    int Spirit() const { return spr; }
    bool IsLateStart() const { return ils; }
    bool IsRocketStart() const { return irs; }
    bool IsQuickRun() const { return iqr; }
    bool IsExplosiveRun() const { return ier; }

    int RarityId() const override { return 1; }  // hides how good another player's slug is
    RacerClassEnum ClassType() const override { return RacerClassEnum::None; }

private:
    FIELD(int, id, ri);
    FIELD(std::string, n, ow);
    FIELD(int, rri, ji, iw, w, sp, st, ac, spr, a, se, gsi, cnst);
    FIELD(ConditionEnum, ci);
    FIELD(int, di, fi, str, cpi, os, tw, tr);
    FIELD(bool, ils, irs, iqr, ier);
    FIELD(std::vector<int>, asi);
    FIELD(std::string, rt);
};

class UserBattleMemberModel : public Velko::DB::BaseRepository<UserBattleMemberEntity, UserBattleMemberModel> {
public:
    static void UpdateById(const Value& rows);  // `rows` have the server's ids, which are Id() - 1
};
