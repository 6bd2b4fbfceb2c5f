/*
 * Compares the player's last login with the start of the mission's week; a login at that very
 * moment still counts as last week, and without a player the answer is false.
 */
#include "data/UserWeeklyMissionModel.h"

#include "data/UserModel.h"
#include "engine/DateTime.h"

bool UserWeeklyMissionEntity::IsLastLoginLastWeek() const
{
    const auto owner = UserModel::Player();
    return owner && DateTime::Parse(owner->LastLoginTime()) <= DateTime::Parse(mw);
}
