#pragma once

#include "framework/enums/RacecourseEnums.h"
#include "store/BaseModel.h"

class MasterRaceCardEntity;
class MasterRacecourseInfoEntity;
class UserRacerEntity;

// The race that the player has entered, as the server keeps it.
class UserHoldRaceEntity : public BaseEntity {
public:
    const std::string& UserCode() const { return uc; }
    const std::string& TemporaryStateInfo() const { return tsi; }  // JSON; the functions below parse it at each call

    ValueList JoinedRacerList() const;  // rows for GameRacerModel
    Row<UserRacerEntity> PlayerRacer() const;
    Row<MasterRaceCardEntity> MasterRaceCard() const;
    std::vector<Row<MasterRacecourseInfoEntity>> MasterRacecourseInfoList() const;
    RaceCourseConditionEnum RaceCourseConditionType() const;
    RacecourseWeatherEnum RaceCourseWeatherType() const;

private:
    FIELD(std::string, uc, tsi);
};

class UserHoldRaceModel : public BaseModel<UserHoldRaceEntity, UserHoldRaceModel> {
public:
    std::string TableName() const override { return "user_temporary_state_info"; }
};
extern template std::shared_ptr<UserHoldRaceModel> CacheManager::GetClass();

// How the player's last race ended, as the server keeps it: for those who leave before they have seen it.
class UserSaveRaceResultEntity : public BaseEntity {
public:
    const std::string& UserCode() const { return uc; }
    const std::string& TemporaryStateInfo() const { return tsi; }
    ValueList RaceResultList() const;  // rows for RaceResultModel

private:
    FIELD(std::string, uc, tsi);
};

class UserSaveRaceResultModel : public BaseModel<UserSaveRaceResultEntity, UserSaveRaceResultModel> {};
