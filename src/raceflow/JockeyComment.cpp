/*
 * Builds a message id from the player's jockey and the result of the race.
 */
#include "raceflow/JockeyComment.h"

#include "data/RaceResultModel.h"
#include "framework/text/Format.h"
#include "race/sim/GameRacerModel.h"

std::string JockeyComment()
{
    constexpr int kJockeys = 5000, kLastFavourite = 6;
    constexpr int kWon = 6, kFavouriteLost = 7, kOutsiderLost = 8;
    const auto player = RaceResultModel::Get()->FindPlayer();
    const int popularity = GameRacerModel::Get()->FindPlayer()->Popularity();
    const int comment = player->RealOrder() == 1 ? kWon : popularity <= kLastFavourite ? kFavouriteLost : kOutsiderLost;
    // The digit is put behind the number, not added to it: jockey 12 with a win gives 5012 and 6,
    // so "50126".
    return Format("{0}{1}", {player->JockeyId() + kJockeys, comment});
}
