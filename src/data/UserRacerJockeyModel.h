#pragma once

#include "store/BaseModel.h"

// How often a jockey has ridden one of the player's slugs, as the server counts. Screens count the race records.
class UserRacerJockeyEntity : public BaseEntity {
public:
    const std::string& userCode() const { return uc; }
    int userRacerId() const { return uri; }
    int jockeyId() const { return ji; }
    int raceCount() const { return rc; }

private:
    FIELD(std::string, uc);
    FIELD(int, uri, ji, rc);
};

class UserRacerJockeyModel : public BaseModel<UserRacerJockeyEntity, UserRacerJockeyModel> {
public:
    std::string TableName() const override { return "user_racer_jockeys"; }
};
