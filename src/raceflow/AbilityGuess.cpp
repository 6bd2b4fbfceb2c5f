#include "raceflow/AbilityGuess.h"

#include <algorithm>

#include "race/sim/GameRacerModel.h"

namespace {
std::string CalcGuess(const GameRacerModel::Racers& ranking, int racerId)
{
    constexpr const char* kMarks[] = {"◎", "○", "▲", "△", "×"};
    const auto place = std::ranges::find(ranking, racerId, [](const auto& racer) { return racer->Id(); }) - ranking.begin();
    return place < std::ssize(kMarks) ? kMarks[place] : "－";
}
}

std::vector<std::string> AbilityGuess(const GameRacerEntity& racer)
{
    const auto field = GameRacerModel::Get();
    return {CalcGuess(field->OrderByDescendingSpeed(), racer.Id()), CalcGuess(field->OrderByDescendingStamina(), racer.Id()),
            CalcGuess(field->OrderByDescendingSpirit(), racer.Id()),
            CalcGuess(field->OrderByDescendingAcceleration(), racer.Id())};
}
