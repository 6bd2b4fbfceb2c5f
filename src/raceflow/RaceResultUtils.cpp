/*
 * Answers which titles the player's slugs hold, from the stored race records. The wins are
 * filtered first, by grade and then by slug, and GetCount compares them with a list of races. The
 * tests for a crown also look at the held race and at the player's result, so both must exist when
 * they are called.
 */
#include "raceflow/RaceResultUtils.h"

#include <algorithm>

#include "data/RaceResultModel.h"
#include "data/UserHoldRaceModel.h"
#include "data/UserRacerEntity.h"
#include "store/master/MasterRaceCardEntity.h"

using Records = UserRaceRecordModel::Records;

Records RaceResultUtils::G1Wins()
{
    return UserRaceRecordModel::Get()->FindAllWhere(
        [](const auto& record) { return record.IsWin() && record.RaceGradeType() == RaceGradeEnum::G1; });
}

Records RaceResultUtils::G1Wins(int racerId)
{
    auto wins = G1Wins();
    std::erase_if(wins, [=](const auto& win) { return win->userRacerId() != racerId; });
    return wins;
}

int RaceResultUtils::GetCount(const Records& wins, Races races)
{
    // Runs over the races, not the wins, so winning one of them again does not raise the count.
    return static_cast<int>(std::ranges::count_if(races, [&](RaceCardEnum race) {
        return std::ranges::find(wins, static_cast<int>(race), &UserRaceRecordEntity::raceCardId) != wins.end();
    }));
}

bool RaceResultUtils::IsTripleCrown(Races races)
{
    const auto justRun = static_cast<RaceCardEnum>(UserHoldRaceModel::Get()->First()->MasterRaceCard()->Id());
    // Without this test, a slug with a complete crown would answer yes after every later race too.
    if (std::ranges::find(races, justRun) == races.end()) return false;
    return GetCount(G1Wins(RaceResultModel::Get()->FindPlayer()->RacerId()), races) == std::ssize(races);
}

bool RaceResultUtils::IsTripleCrown()
{
    const auto racer = RaceResultModel::Get()->FindPlayer()->UserRacer();
    // A result without a UserRacer is not taken for a female and is tested for the open crown
    // alone.
    const bool isFemale = racer && racer->SexType() == SexEnum::Female;
    return IsTripleCrown(kOsunameTripleCrown) || (isFemale && IsTripleCrown(kMesunameTripleCrown));
}

bool RaceResultUtils::IsDendo() { return G1Wins(RaceResultModel::Get()->FindPlayer()->RacerId()).size() == 3; }
