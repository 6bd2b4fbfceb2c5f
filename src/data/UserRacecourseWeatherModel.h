/*
 * Describes weather and course condition by place, and lets a race card find its row. The place id
 * links the rows to the master data.
 */
#pragma once

#include "framework/enums/RacecourseEnums.h"
#include "store/BaseModel.h"

class MasterRaceCardEntity;
class MasterRacecoursePlaceEntity;

// The weather of this month at a place with a racecourse.
class UserRacecourseWeatherEntity : public BaseEntity {
public:
    // This is the key that FindByRaceCard compares; it identifies the place and not a single
    // racecourse.
    int RacecoursePlaceId() const { return ri; }
    Row<MasterRacecoursePlaceEntity> MasterRacecoursePlace() const;
    RacecourseWeatherEnum Weather() const { return wi; }
    // The same stored value as Condition(), for callers that need a number.
    int ConditionId() const { return static_cast<int>(cni); }
    RaceCourseConditionEnum Condition() const { return cni; }

private:
    FIELD(int, ri);
    FIELD(RacecourseWeatherEnum, wi);
    FIELD(RaceCourseConditionEnum, cni);
};

class UserRacecourseWeatherModel : public BaseModel<UserRacecourseWeatherEntity, UserRacecourseWeatherModel> {
public:
    std::string TableName() const override { return "user_racecourse_weather"; }

    Row<UserRacecourseWeatherEntity> FindByRaceCard(const MasterRaceCardEntity& raceCard) const;
};
