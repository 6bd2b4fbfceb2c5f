#pragma once

#include "data/UserEntity.h"
#include "store/BaseModel.h"

// The table of the owner, who is its only row.
class UserModel : public BaseModel<UserEntity, UserModel> {
public:
    std::string TableName() const override { return "users"; }

    static Row<UserEntity> Player() { return Get()->First(); }
    static int ElapsedGameTime();  // on the owner's calendar; 0 before there is one

    // A point has grown back. It is kept in memory only: the server counts as well.
    static void UpdateActionPoint(int newActionPoint);

    // What the offer wall groups players by.
    static std::string GetCohortValueYear();
    static std::string GetCohortValueFacility();
};
extern template std::shared_ptr<UserModel> CacheManager::GetClass();
