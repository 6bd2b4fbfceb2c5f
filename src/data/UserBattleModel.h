#pragma once

#include "engine/Color.h"
#include "engine/DateTime.h"
#include "framework/enums/RacecourseEnums.h"
#include "store/db/BaseRepository.h"

class MasterRacecourseEntity;
class MasterRacecourseInfoEntity;
class MasterRacecoursePlaceEntity;

// The race against other players that the player hosts or has joined: who may enter, where and when it is run.
class UserBattleEntity : public Velko::DB::BaseEntity {
public:
    int Id() const override { return id; }
    int BattleUserRacerId() const { return buri; }      // the player's slug, in UserBattleRacerModel
    std::string NameOfHeader() const;                   // the name that makes a UserRacerInfoHeader show that slug
    int BattleInvitationId() const { return bii; }      // other players find the battle by it
    const std::string& OwnerName() const { return n; }  // of the host
    int JoinedCount() const { return jc; }
    bool IsHavingResult() const { return ihr; }

    // ---- Who may enter, as values of the enums in framework/enums/BattleEnums.h
    int SexId() const { return se; }
    std::string SexText() const;
    int AgeId() const { return ai; }
    std::string AgeText() const;
    int RacerRarityId() const { return rri; }
    int RacerColorId() const { return rci; }
    int BattleJockeyId() const { return cji; }

    // ---- Where it is run
    Row<MasterRacecourseEntity> MasterRacecouse() const;
    Row<MasterRacecoursePlaceEntity> MasterRacecoursePlase() const;
    std::vector<Row<MasterRacecourseInfoEntity>> MasterRacecourseInfoList() const;  // in running order
    std::string RacecourseName() const;
    std::string DistanceText() const;
    bool HasSlope() const;
    bool HasTightTurn() const;
    Color SlopeTextColor() const;
    Color TightTurnTextColor() const;
    RacecourseWeatherEnum RacecourseWeatherType() const { return crwi; }
    int BattleRaceConditionId() const { return crci; }  // of the ground

    // ---- When
    DateTime StartDateTime() const;  // UTC
    std::string StartTime() const;   // "開催日時：3/5 (日) 9:05"
    int BattleStartHour() const { return cthi; }  // as they were chosen on the form
    int BattleStartMinute() const { return ctmi; }
    const std::string& CreateTime() const { return ct; }
    int RaceDuration() const { return rd; }

private:
    FIELD(int, id, buri, bii, jc);
    FIELD(bool, ihr);
    FIELD(int, se, ai, rri, rci, cji, ri);
    FIELD(RacecourseWeatherEnum, crwi);
    FIELD(int, crci, cthi, ctmi);
    FIELD(std::string, ct, st);
    FIELD(int, rd);
    FIELD(std::string, n);
};

class UserBattleModel : public Velko::DB::BaseRepository<UserBattleEntity, UserBattleModel> {
public:
    static Row<UserBattleEntity> FindWaiting();  // the battle, if it is still to be run and its slug is in the team
    static Row<UserBattleEntity> FindHeld();     // the battle, if it is the race in UserHoldRaceModel; else null
};
