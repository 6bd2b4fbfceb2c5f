#pragma once

#include "engine/DateTime.h"
#include "store/BaseModel.h"

// The form in which the player announces a race against others. The choices are in framework/enums/BattleEnums.h.
class GameBattleCreateEntity : public BaseEntity {
public:
    int SexId() const { return sexId; }
    int AgeId() const { return ageId; }
    int RankId() const { return rankId; }
    int RacerColorId() const { return racerColorId; }
    int BattleJockeyId() const { return battleJockeyId; }

    int RacecoursePlaceId() const { return racecoursePlaceId; }
    int RacecourseDistance() const { return racecourseDistance; }
    std::string RacecourseDistanceText() const;
    int RacecourseId() const;  // 0 when that distance is not run there
    int WeatherId() const { return weatherId; }
    int ConditionId() const { return conditionId; }

    DateTime NowUTCTime() const { return nowUTCTime; }  // when the form was opened
    DateTime NowTime() const;
    int Hour() const { return hour; }  // UTC; 24 or more is an hour of the next day
    int Minute() const { return minute; }
    DateTime SelectUTCTime() const;
    std::string TimeText() const;
    std::string HourText(int addValue) const;  // local time, `addValue` hours after the form was opened

private:
    FIELD(int, sexId, ageId, rankId, racerColorId, battleJockeyId, racecoursePlaceId, racecourseDistance);
    FIELD(int, weatherId, conditionId);
    FIELD(DateTime, nowUTCTime);
    FIELD(int, hour, minute);
};

// Holds a single form. Its values may be given as texts, such as the names of buttons.
class GameBattleCreateModel : public BaseModel<GameBattleCreateEntity, GameBattleCreateModel> {
public:
    void Initialize();  // resets the form to its defaults

    void UpdateByData(const ValueMap& data);
    void UpdateBySex(const Value& sexId) { UpdateByData({{"sexId", sexId}}); }
    void UpdateByAge(const Value& ageId) { UpdateByData({{"ageId", ageId}}); }
    void UpdateByRank(const Value& rankId) { UpdateByData({{"rankId", rankId}}); }
    void UpdateByRacerColor(const Value& racerColorId) { UpdateByData({{"racerColorId", racerColorId}}); }
    void UpdateByBattleJockey(const Value& battleJockeyId) { UpdateByData({{"battleJockeyId", battleJockeyId}}); }
    void UpdateByRacecoursePlace(const Value& placeId) { UpdateByData({{"racecoursePlaceId", placeId}}); }
    void UpdateByRacecourseDistance(const Value& distance) { UpdateByData({{"racecourseDistance", distance}}); }
    void UpdateByWeather(const Value& weatherId) { UpdateByData({{"weatherId", weatherId}}); }
    void UpdateByCondition(const Value& conditionId) { UpdateByData({{"conditionId", conditionId}}); }
    void UpdateByHour(const Value& hour) { UpdateByData({{"hour", hour}}); }
    void UpdateByMinute(const Value& minute) { UpdateByData({{"minute", minute}}); }
};
