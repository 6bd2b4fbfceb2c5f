/*
 * Gives the rules one vocabulary for the game's shared enumerations. Aliases shorten the type
 * names, small predicates sort racer classes into groups, and the two namespaces rename tutorial
 * steps and turn item ids into plain integers. It holds no state, and everything can be evaluated
 * at compile time.
 */
#pragma once

#include "shared/FriendStatusEnum.h"
#include "shared/GameStateEnum.h"
#include "shared/InboxEnums.h"
#include "shared/ItemEnums.h"
#include "shared/Numbers.h"
#include "shared/SlugEnums.h"

namespace server {
// Enumerations shared with the game, under shorter names.
using RacerClass = RacerClassEnum;
using Sex = SexEnum;
using Grade = RaceGradeEnum;
using Currency = CostTypeEnum;
using ItemCategory = ItemCategoryEnum;
using ItemLimit = ItemLimitTypeEnum;
using ItemRelation = ItemRelationEnum;
using InboxKind = UserInboxRelationEnum;
using InboxStatus = UserInboxStatusEnum;
using FriendStatus = FriendStatusEnum;

constexpr bool IsRunning(RacerClass c) { return ExRacerClassEnum::IsRacer(c); }
constexpr bool IsFoal(RacerClass c) { return c == RacerClass::CHILD; }
// True for both broodmare classes; a rule that concerns only one of them must compare the value
// itself.
constexpr bool IsBroodmare(RacerClass c) { return c == RacerClass::SALE_BROODMARE || c == RacerClass::BROODMARE; }
constexpr bool IsSire(RacerClass c) { return ExRacerClassEnum::IsSire(c); }
// Only these count towards MaxSireCount.
constexpr bool IsSaleOrRentalSire(RacerClass c) { return IsSire(c) && c != RacerClass::SIRE; }

constexpr int kApprentice = 1;  // the jockey who costs nothing
constexpr int kYear = GameConstants::Value::MonthsInYear;

// The steps of the tutorial, named after what the player has done.
namespace GameState {
using enum GameStateEnum;
// Second names for the same values; the original ones stay usable through `using enum`.
// Player::IsGuided() takes everything from TutorialStart to Mated as the tutorial, so it depends
// on the numeric order of these values in the shared enumeration.
constexpr GameStateEnum Normal = NORMAL, TutorialStart = TUTORIAL_START, FirstSlug = TUTORIAL_PHASE0,
                        Named = TUTORIAL_PHASE1, InStable = TUTORIAL_PHASE2, Trained = TUTORIAL_PHASE2A,
                        Fed = TUTORIAL_PHASE3, RaceEntered = TUTORIAL_PHASE4, RaceRun = TUTORIAL_PHASE5,
                        MonthPassed = TUTORIAL_PHASE6, SireDrawn = TUTORIAL_PHASE7, Mated = TUTORIAL_PHASE8,
                        RaceSelect = RACE_SELECT, RaceResult = RACE_RESULT, Ending = ENDING;
}

// The ids of items that the rules name.
namespace ItemId {
// Rows keep item ids as `int`, and a scoped enumeration does not convert to that by itself.
constexpr int NumberOf(ItemEnum item) { return static_cast<int>(item); }
constexpr int Gem = NumberOf(ItemEnum::Gem), Gold = NumberOf(ItemEnum::Gold),
              FriendPoint = NumberOf(ItemEnum::FriendPoint), Swill = NumberOf(ItemEnum::Swill),
              RestOneMonth = NumberOf(ItemEnum::RestOneMonth), RestTwoMonths = NumberOf(ItemEnum::RestTwoMonth),
              Spa = NumberOf(ItemEnum::Spa), Drink = NumberOf(ItemEnum::ApDrink),
              RareTicket = NumberOf(ItemEnum::GachaTicketRare);
}
}
