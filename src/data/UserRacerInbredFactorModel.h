#pragma once

#include "store/BaseModel.h"

// A factor that one of the player's slugs got by inbreeding.
class UserRacerInbredFactorEntity : public BaseEntity {
public:
    const std::string& userCode() const { return uc; }
    int userRacerId() const { return uri; }
    int inbredFactorId() const { return ifi; }

private:
    FIELD(std::string, uc);
    FIELD(int, uri, ifi);
};

class UserRacerInbredFactorModel : public BaseModel<UserRacerInbredFactorEntity, UserRacerInbredFactorModel> {
public:
    std::string TableName() const override { return "user_racer_inbreed_factors"; }

    void DeleteByUserRacerId(int id)  // does not save
    {
        std::erase_if(_entityList, [=](const auto& factor) { return factor->userRacerId() == id; });
    }
};
