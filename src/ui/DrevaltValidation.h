#pragma once

#include <cstdint>
#include <string>

#include "engine/DateTime.h"
#include "engine/Row.h"
#include "shared/ItemEnums.h"

class MasterGrasslandEntity;
class MasterStableEntity;
class UserRacerEntity;

// Checks before an action of the player. A check that fails shows the reason, so its caller only has to stop.
namespace DrevaltValidation {

// ---- Does the player have enough? Returns true when the action may go on
[[nodiscard]] bool EnoughMoney(std::int64_t needMoney);
[[nodiscard]] bool EnoughGem(int needGem);
[[nodiscard]] bool EnoughFriendPoint(int friendPoint);
[[nodiscard]] bool EnoughCost(CostTypeEnum costType, int cost);
[[nodiscard]] bool EnoughItem(int itemId);        // items of the same group that expire count, too
[[nodiscard]] bool EnoughItemOrCost(int itemId);  // or enough to pay for it
[[nodiscard]] bool EnoughActivePoint(int needs);  // offers a drink instead of a message
inline void (*offerDrink)();  // set by home/ActionPointDrink.cpp

// ---- Is there room? Returns true when the action may go on, also where the name suggests the opposite
[[nodiscard]] bool GachaOverSire(int sireCount);  // for this many more sires
[[nodiscard]] bool AvailableReceiveRacer(int baseRacerId, int count);
[[nodiscard]] bool FriendAcceptCapacityMax();

// ---- Is the action allowed? Returns true when it may go on
[[nodiscard]] bool BreedableBroodmareAge(int broodmareAge);  // in years
[[nodiscard]] bool SearchFriend(const std::string& invitationId, const std::string& userInvitationId);
[[nodiscard]] bool ValidateInheriting(const std::string& id, const std::string& password);
[[nodiscard]] bool FacilitiesContract();        // whether farm and camp are still rented; shows no message
[[nodiscard]] bool IsChangedDayForDailyTime();  // whether the daily news are due; shows no message

// ---- Is something wrong? Returns true when the action must stop
enum class NameType { Owner = 1, Slug, Crown };
[[nodiscard]] bool NameChecker(NameType type, const std::string& name, int minLength, int maxLength);
[[nodiscard]] bool OwnerName(const std::string& name);
[[nodiscard]] bool SlugName(const std::string& slugName);
[[nodiscard]] bool CrownName(const std::string& name);
[[nodiscard]] bool EqualSlugName(const std::string& slugName);
[[nodiscard]] bool Raced(int racerId);

// ---- These throw DrevaltException when the action must stop
void Trained(int racerId);
void InRangeBattleCreateTime(DateTime universal);
void ExpireLocalDate(DateTime local);  // shows no message
void EnoughFarmCapacity(Row<MasterGrasslandEntity> masterGrassland);  // opens the sale if it is too small
void EnoughStableCapacity(Row<MasterStableEntity> masterStable);      // opens the retirement if too small
void OverMaxEnergy(Row<UserRacerEntity> addRacer);                    // added to the chosen sires
[[noreturn]] void Common(const std::string& message);

// ---- Filters for the input fields of an account transfer. Return the letter, or 0 to reject it
char16_t CheckForValidCharacter(char16_t newChar);
char16_t CheckForValidPasswordCharacter(char16_t newChar);

}
