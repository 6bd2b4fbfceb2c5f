#pragma once

#include <cstdint>
#include <string>

#include "engine/DateTime.h"
#include "engine/Row.h"
#include "shared/ItemEnums.h"

class MasterGrasslandEntity;
class MasterStableEntity;
class UserRacerEntity;

// Asked before the player does something. Whoever refuses tells him why; the caller only stops.
namespace DrevaltValidation {

// ---- Has he enough? True lets him go on
bool EnoughMoney(std::int64_t needMoney);
bool EnoughGem(int needGem);
bool EnoughFriendPoint(int friendPoint);
bool EnoughCost(CostTypeEnum costType, int cost);
bool EnoughItem(int itemId);        // of the same kind, what is had for a while counts as well
bool EnoughItemOrCost(int itemId);  // or else what it costs
bool EnoughActivePoint(int needs);  // with too few he is offered a drink
inline void (*offerDrink)();        // by home/ActionPointDrink

// ---- Is there room?
bool GachaOverSire(int sireCount);  // for so many more
bool AvailableReceiveRacer(int baseRacerId, int count);
bool FriendAcceptCapacityMax();

// ---- May he?
bool BreedableBroodmareAge(int broodmareAge);  // in years
bool SearchFriend(const std::string& invitationId, const std::string& userInvitationId);
bool ValidateInheriting(const std::string& id, const std::string& password);
bool FacilitiesContract();        // says nothing when the farm's or the camp's has run out
bool IsChangedDayForDailyTime();  // nor this one

// ---- Is something wrong? Here it is true that stops him
enum class NameType { Owner = 1, Slug, Crown };
bool NameChecker(NameType type, const std::string& name, int minLength, int maxLength);
bool OwnerName(const std::string& name);
bool SlugName(const std::string& slugName);
bool CrownName(const std::string& name);
bool EqualSlugName(const std::string& slugName);
bool Raced(int racerId);

// ---- These stop him by a DrevaltException
void Trained(int racerId);
void InRangeBattleCreateTime(DateTime universal);
void ExpireLocalDate(DateTime local);  // says nothing
void EnoughFarmCapacity(Row<MasterGrasslandEntity> masterGrassland);  // leads to a sale when it is too small
void EnoughStableCapacity(Row<MasterStableEntity> masterStable);      // the same
void OverMaxEnergy(Row<UserRacerEntity> addRacer);                    // to those who refill a sire
[[noreturn]] void Common(const std::string& message);

// ---- Filters of the fields for a transfer: 0 drops the letter
char16_t CheckForValidCharacter(char16_t newChar);
char16_t CheckForValidPasswordCharacter(char16_t newChar);

}
