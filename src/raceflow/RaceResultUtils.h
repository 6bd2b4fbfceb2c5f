#pragma once

#include <array>
#include <span>

#include "data/UserRaceRecordModel.h"
#include "framework/enums/RaceCardEnum.h"

// Titles won by the last race, whose record is already in UserRaceRecordModel.
namespace RaceResultUtils {
using Races = std::span<const RaceCardEnum>;
constexpr std::array kOsunameTripleCrown{
    RaceCardEnum::NamenameSatsukiSyo, RaceCardEnum::NamenameDarby, RaceCardEnum::NamenameKikkaSyo};
constexpr std::array kMesunameTripleCrown{
    RaceCardEnum::NamenameOukaSyo, RaceCardEnum::NamenameOaks, RaceCardEnum::NamenameSyuukaSyo};

UserRaceRecordModel::Records G1Wins();             // of all slugs of the player's
UserRaceRecordModel::Records G1Wins(int racerId);
int GetCount(const UserRaceRecordModel::Records& wins, Races races);  // how many of the races are among them

bool IsTripleCrown(Races races);  // the race just run is one of these, and the player's slug has won them all
bool IsTripleCrown();             // the one that is open to all, or that of the females
bool IsDendo();                   // its third G1: it enters the hall of fame
}
