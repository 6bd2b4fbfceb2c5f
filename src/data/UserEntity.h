#pragma once

#include <functional>

#include "engine/DateTime.h"
#include "framework/enums/CalendarEnums.h"
#include "framework/enums/FarmEnums.h"
#include "shared/GameStateEnum.h"
#include "store/BaseEntity.h"

class MasterGrasslandEntity;
class MasterStableEntity;
class UserRacerEntity;

// The owner: who plays, on which farm, and how far the calendar has come.
class UserEntity : public BaseEntity {
public:
    const std::string& Name() const { return n; }
    const std::string& InvitationId() const { return ivi; }
    std::string InvitationIdText() const;  // "123 - 456 - 789"
    int IconRacerId() const { return iri; }
    Row<UserRacerEntity> UserIconRacer() const;  // whose face stands for the owner
    const std::string& CrownName() const { return cn; }  // part of the names proposed for slugs
    bool IsPrefixCrownName() const { return ipcn; }
    GameStateEnum GameStateType() const { return gs; }
    bool IsGameStateTutorial() const;
    bool HasEnded() const { return hed; }  // has reached the ending, and may play on

    int ActivePoints() const { return ap; }
    DateTime ApUpdateTime() const;  // when the recovery of the next point began
    bool IsMaxAp() const;
    bool IsApRecoveryRateUp() const { return false; }
    bool IsEnergyRecoveryRateUp() const { return false; }
    void InitializeActionPoint() const;  // calls StartActionPoints, which ActionPointManager sets
    inline static std::function<void(int points, int maximum, int secondsPerPoint, DateTime since)> StartActionPoints;

    int ElapsedGameTime() const { return egt; }  // in months; a new game starts at 2, in March of year 0
    int InGameMonth() const;                     // the number of a MonthEnum
    int InGameYear() const;                      // the first is 0
    SeasonEnum CurrentSeason() const;
    bool IsSpring() const { return CurrentSeason() == SeasonEnum::Spring; }
    bool IsSummer() const { return CurrentSeason() == SeasonEnum::Summber; }
    bool IsAutumn() const { return CurrentSeason() == SeasonEnum::Autumn; }
    bool IsWinter() const { return CurrentSeason() == SeasonEnum::Winter; }

    // Farm and stable are rented for five years, counted from the month of the contract.
    int GrasslandId() const { return gi; }
    Row<MasterGrasslandEntity> MasterGrassland() const;
    int GrasslandContractTime() const { return gct; }
    int GrasslandMonthsLeft() const;
    int StableId() const { return si; }
    StableEnum StableType() const { return static_cast<StableEnum>(si); }
    Row<MasterStableEntity> MasterStable() const;
    int StableContractTime() const { return sct; }
    int StableMonthsLeft() const;
    std::string WorldStableModelName() const;  // names of scenes, by size and season
    std::string WorldSeasonName() const;

    int TotalWins() const { return tw; }
    std::string TotalWinCountText() const;
    int TotalTopGradeWins() const { return ttgw; }
    std::string TotalTopGradeWinsText() const;
    std::int64_t TotalEarnings() const { return te; }
    std::string TotalEarningsText() const;
    int TotalBornRacers() const { return tbo; }
    std::string TotalBornRacersText() const;
    int TotalGrownRacers() const { return tgr; }
    std::string TotalGrownRacersText() const;
    int TotalHallOfFames() const { return thof; }
    std::string TotalHallOfFamesText() const;
    int TotalRestOneMonth() const { return t1rc; }
    int TotalRestTwoMonth() const { return t2rc; }
    int TotalHotSpring() const { return thspc; }
    int TotalTraining() const { return ttc; }
    int TotalLogins() const { return tl; }
    int CurrentMaxFriends() const { return cmf; }

    // UTC, as sent by the server.
    const std::string& LastLoginTime() const { return llt; }
    const std::string& LastActiveTime() const { return lat; }
    const std::string& LastDailyTime() const { return ldt; }  // of the news of the day
    const std::string& EndEncourageTime() const { return ee; }

private:
    FIELD(std::string, n, ivi);
    FIELD(int, ap, egt, iri);
    FIELD(std::string, cn);
    FIELD(bool, ipcn);
    FIELD(int, gi, gct, si, sct, tw);
    FIELD(std::int64_t, te);
    FIELD(int, ttgw, tbo, thof, tl);
    FIELD(std::string, llt, lat, ldt, apt);
    FIELD(GameStateEnum, gs);
    FIELD(bool, hed);
    FIELD(std::string, ee);
    FIELD(int, cmf, tgr, t1rc, t2rc, thspc, ttc);
};
