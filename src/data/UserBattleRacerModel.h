#pragma once

#include "data/OwnSlug.h"
#include "framework/enums/BattleRegisterTypeEnum.h"
#include "framework/enums/RaceRacerTypeEnum.h"
#include "store/db/BaseRepository.h"

class MasterJockeyEntity;

// A slug of the player's team for races against other players, as it was when it joined.
class UserBattleRacerEntity : public Velko::DB::BaseEntity, public OwnSlug {
public:
    int Id() const override { return id; }
    const std::string& UserCode() const { return uc; }
    int UserRacerId() const { return uri; }  // the slug on the farm that was copied
    bool StillRaces() const;  // false if that slug has become a parent or left: it cannot join again
    BattleRegisterTypeEnum BattleRacerTypeId() const { return crti; }  // its place in the team
    RaceRacerTypeEnum RaceRacerType() const { return RaceRacerTypeEnum::BATTLE; }
    RacerClassEnum ClassType() const override { return RacerClassEnum::None; }  // so that its icon shows no class
    int StatusId() const { return si; }
    Row<MasterJockeyEntity> MasterJockey() const;
    int TotalRaces() const { return tr; }  // against other players
    int TotalWins() const { return tw; }

    int Age() const { return ag; }  // in years
    std::string AgeText() const;
    std::string HomeTownText() const { return HomeTownToString(); }
    int BodyShapeId() const { return bsh; }
    std::string WeightString(bool isToRed, int weightStep) const;  // "420kg(+20)"

    int StrategyId() const { return sti; }
    bool IsLateStart() const { return ils; }
    bool IsRocketStart() const { return irs; }
    bool IsQuickRun() const { return iqr; }
    bool IsExplosiveRun() const { return ier; }

private:
    const char* NoParent() const override;

    FIELD(int, id);
    FIELD(std::string, uc);
    FIELD(int, uri);
    FIELD(BattleRegisterTypeEnum, crti);
    FIELD(int, si, ag, bsh, bsz, sti);
    FIELD(bool, ils, irs, iqr, ier);
    FIELD(int, ji, tw, tr);
};

// The team: one slug for each of its seven places. A slug may hold several, with a copy from another day in each.
class UserBattleRacerModel : public Velko::DB::BaseRepository<UserBattleRacerEntity, UserBattleRacerModel> {
public:
    static Row<UserBattleRacerEntity> FindByBattleRacerType(BattleRegisterTypeEnum battleRacerTypeId);
    static Row<UserBattleRacerEntity> FindByUserRacerId(int userRacerId);

    // Notify when a slug takes that place, or leaves it.
    static Stream<Change> AddEvent(BattleRegisterTypeEnum battleRacerTypeId);
    static Stream<Change> RemoveEvent(BattleRegisterTypeEnum battleRacerTypeId);
};
