#pragma once

#include <string>

#include "../Player.h"

// From the entry of a race to its prize.
namespace Racing {
bool MayRace(const Racer& racer, int now);
bool IsTooOldForDebut(const Racer& racer, int now);  // without a win, the fourth November is the last
int Fame(Player& player);  // graded wins of the last ten years
void Enter(Player& player, int racerId, int raceCardId, int jockeyId);

struct Result {
    int racerId = 0, raceCardId = 0, order = 0, strategy = 0;
    double time = 0, margin = 0;
    std::string rows;  // as the game keeps them
};
RaceRecord& Finish(Player& player, const Result& result);
}
