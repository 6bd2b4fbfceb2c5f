#pragma once

#include "../Call.h"

// All that the game may ask of the server, by subject.
namespace server::Calls {
extern const Endpoints Account, Battles, Breeding, Care, Friends, Inbox, Lotteries, Owner, PlayerData, Races, Tutorial;

inline const Endpoints* const kAll[] = {&Account, &Battles,   &Breeding, &Care,       &Friends, &Inbox,
                                        &Lotteries, &Owner, &PlayerData, &Races, &Tutorial};

void PutWeeklyMission(Call& call);
void PutOwner(Call& call);
void PutGems(Call& call);
void PutGold(Call& call);   // "ui" as one row
void PutItems(Call& call);  // those that have changed, or ended meanwhile
void PutInbox(Call& call);  // the entries that are not taken yet
void PutBattles(Call& call);
void PutIds(Call& call, const char* key, const std::vector<int>& ids);
}
