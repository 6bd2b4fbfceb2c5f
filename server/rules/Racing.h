#pragma once

#include <string>

#include "../data/Player.h"

// From the entry of a race to its prize.
namespace server::Racing {
bool MayRace(const Racer& racer, int now);
bool IsTooOldForDebut(const Racer& racer, int now);  // no win by the end of the November in which it is three
int Fame(Player& player);  // graded wins of the last ten years
void Enter(Player& player, int racerId, int raceCardId, int jockeyId);

struct Result {
    int racerId = 0, raceCardId = 0, order = 0, strategy = 0;
    double time = 0, margin = 0;
    std::string rows;  // all finishers, as JSON of the game
};
RaceRecord& Finish(Player& player, const Result& result);
}
