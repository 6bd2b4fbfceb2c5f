#pragma once

#include "data/UserEntity.h"
#include "store/BaseModel.h"

// The table of the owner, who is its only row.
class UserModel : public BaseModel<UserEntity, UserModel> {
public:
    std::string TableName() const override { return "users"; }

    static Row<UserEntity> Player() { return Get()->First(); }
    static int ElapsedGameTime();  // 0 if there is no owner yet

    // Stores recovered action points, in memory only: the server counts them, too.
    static void UpdateActionPoint(int newActionPoint);

    // What the offer wall groups players by.
    static std::string GetCohortValueYear();
    static std::string GetCohortValueFacility();
};
extern template std::shared_ptr<UserModel> CacheManager::GetClass();
