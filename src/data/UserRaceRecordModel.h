#pragma once

#include <unordered_map>

#include "framework/enums/RaceGradeEnum.h"
#include "framework/enums/RacecourseEnums.h"
#include "framework/enums/RacerClassEnum.h"
#include "framework/enums/StrategyEnum.h"
#include "store/BaseModel.h"

class MasterRaceCardEntity;

// A race that one of the player's slugs has run.
class UserRaceRecordEntity : public BaseEntity {
public:
    const std::string& userCode() const { return uc; }
    int userRacerId() const { return uri; }
    const std::string& RacerName() const { return n; }  // also of one that has left the farm
    int inGameTime() const { return igt; }  // when it was run, as UserEntity::ElapsedGameTime()
    int userRacerAgeMonth() const { return uram; }
    int classId() const { return static_cast<int>(cli); }
    RacerClassEnum RacerClassType() const { return cli; }
    int raceCardId() const { return rci; }
    RaceGradeEnum RaceGradeType() const;
    int jockeyId() const { return ji; }
    int weatherId() const { return static_cast<int>(wi); }
    int conditionId() const { return static_cast<int>(ci); }  // of the course
    int raceStrategyId() const { return static_cast<int>(rs); }

    bool isLastStart() const { return ils; }  // despite its name, a late start
    bool isRocketStart() const { return irs; }
    bool isQuickRun() const { return iqr; }
    bool isExplosiveRun() const { return ier; }
    int oddsOrder() const { return odo; }  // 1 for the favourite
    int raceOrder() const { return ro; }   // 1 for the winner
    bool IsWin() const { return ro == 1; }
    float runningTime() const { return rt; }
    float margin() const { return m; }
    int Money() const;  // the prize

private:
    Row<MasterRaceCardEntity> RaceCard() const;

    FIELD(std::string, uc, n);
    FIELD(int, uri, igt, uram);
    FIELD(RacerClassEnum, cli);
    FIELD(int, rci, ji);
    FIELD(RacecourseWeatherEnum, wi);
    FIELD(RaceCourseConditionEnum, ci);
    FIELD(StrategyEnum, rs);
    FIELD(bool, ils, irs, iqr, ier);
    FIELD(int, odo, ro);
    FIELD(float, rt, m);
};

// The races of all the player's slugs. The "selected" slug is GlobalValue::selectedRacerId.
class UserRaceRecordModel : public BaseModel<UserRaceRecordEntity, UserRaceRecordModel> {
public:
    using Records = std::vector<Row<UserRaceRecordEntity>>;
    struct RideCount { int jockeyId, count; };

    std::string TableName() const override { return "user_race_records"; }

    const Records& CareerOf(int userRacerId) const;       // oldest first; valid until the table changes
    Records FindAllByUserRacerId(int userRacerId) const;  // newest first
    Records FindSelectUserRacerRecordList() const;
    Records FindAllByJockeyId(int jockeyId) const;
    Records FindAllByRaceCardId(int id) const;
    Records FindAllByRaceGradeType(RaceGradeEnum gradeEnum) const;

    // The jockeys of the selected slug, those with most rides first. Without any ride: the apprentice, with 0.
    std::vector<RideCount> FindTopRideJockeyIDList() const;
    int FindRideCountByJockeyId(int jockeyID) const;
    int FindWinOrLossCountByJockeyId(int jockeyID, bool isWin) const;

    void DeleteByUserRacerId(int id);  // only the first record of the slug; does not save

private:
    // Cache of CareerOf: lists of slugs call it hundreds of times at once.
    mutable std::unordered_map<int, Records> _careers;
    mutable int _careersVersion = 0;
};
extern template std::shared_ptr<UserRaceRecordModel> CacheManager::GetClass();
