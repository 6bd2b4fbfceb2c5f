#pragma once

#include "store/BaseModel.h"

// How far the player has come in an event. The server keeps count of it; no screen shows it yet.
class UserRacerEventEntity : public BaseEntity {
public:
    const std::string& userCode() const { return uc; }
    int eventId() const { return ei; }
    int teamId() const { return eti; }
    int totalPoint() const { return etp; }
    int totalTrophies() const { return ett; }
    int currentPointExchangeId() const { return cpe; }
    int currentTrophyExchangeId() const { return cte; }
    int endingProcessDone() const { return epd; }
    const std::string& lastAcquiredTime() const { return lat; }

private:
    FIELD(std::string, uc);
    FIELD(int, ei, eti, etp, ett, cpe, cte, epd);
    FIELD(std::string, lat);
};

class UserRacerEventModel : public BaseModel<UserRacerEventEntity, UserRacerEventModel> {
public:
    std::string TableName() const override { return "user_events"; }
};
