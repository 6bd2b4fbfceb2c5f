/*
 * Ranks the whole field anew for each ability and gives the racer the mark of its place. The first
 * five get a mark of their own, everyone from the sixth on the same dash.
 */
#include "raceflow/AbilityGuess.h"

#include <algorithm>

#include "framework/ExCollection.h"
#include "race/sim/GameRacerModel.h"

namespace {
// Racers with the same value get their marks in table order.
std::string CalcGuess(int (GameRacerEntity::*ability)() const, int racerId)
{
    const auto ranking = ExCollection::OrderByDescending(GameRacerModel::Get()->FindAll(),
                                                         [=](const auto& racer) { return ((*racer).*ability)(); });
    constexpr const char* kMarks[] = {"◎", "○", "▲", "△", "×"};
    // Despite its name, `racerId` is compared with Id(). The racer must be in the table: otherwise
    // the place equals the size of the field, which in a small field still picks a mark.
    const auto place = std::ranges::find(ranking, racerId, [](const auto& racer) { return racer->Id(); }) - ranking.begin();
    return place < std::ssize(kMarks) ? kMarks[place] : "－";
}
}

std::vector<std::string> AbilityGuess(const GameRacerEntity& racer)
{
    return {CalcGuess(&GameRacerEntity::Speed, racer.Id()), CalcGuess(&GameRacerEntity::Stamina, racer.Id()),
            CalcGuess(&GameRacerEntity::Spirit, racer.Id()), CalcGuess(&GameRacerEntity::Accleration, racer.Id())};
}
